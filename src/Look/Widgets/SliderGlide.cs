namespace Corvanta.Look.Widgets;

/// <summary>Rolls a slider's flower after its value, and pushes the strip along.</summary>
sealed class SliderGlide(Slider slider, Panel knob, Image flower, Image strip) : Component
{
    const float Lag = .05f;
    const float DegreesAPixel = .8f;

    float share;
    float speed;

    protected override void OnFirstFrame() => share = slider.Share;

    protected override void LateUpdate()
    {
        share = Smoothing.Step(share, slider.Share, ref speed, Lag, Clock.UnscaledDelta);
        var way = slider.Panel().Size.X - 2 * slider.Margin;
        knob.Offset = new Vector2(way * (share - .5f), 0);
        flower.Object.LocalAngle = -way * share * DegreesAPixel;
        flower.Lift = slider.IsPressed ? .3f : 1;
        strip.Amount = (FormPaper.GrooveEnd + way * share) / (way + 2 * FormPaper.GrooveEnd);
    }
}
