namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>Above her pivot: shows the pretend child the stroke from where she is to the end of the loop.</summary>
sealed class FlightCue(EnergyGirl girl, GameElements path) : Component
{
    readonly Vector2[] stroke = new Vector2[40];

    protected override void OnCreated() =>
        Object.Add(Cue.Trace(stroke).While(() => InputController.InputAvailable && !path.InTransition));

    protected override void LateUpdate()
    {
        if (Input.IsPressed)
            return;
        for (var i = 0; i < stroke.Length; i++)
            stroke[i] = path.PlaceAt(float.Lerp(girl.TotalAmountMoved, Ring.Whole, i / (stroke.Length - 1f)));
    }
}
