using Corvanta.Origin.VedudRedo;

namespace Corvanta.HearMeVedud;

/// <summary>The child's voice on its way from below the screen to Vedud: notes while it speaks, dots while it is silent.</summary>
sealed class AudioParticle(MicSystem mic, Actor vedud) : Component
{
    const int Walkers = 5;
    const float SecondsOnTheWay = 1.4f;

    static readonly Vector2 child = Screen.Spot(960, 1230);
    static readonly Vector2 bow = new(0, 3);

    readonly List<SpriteRenderer> walkers = [];
    float progress;

    protected override void OnCreated()
    {
        for (var walker = 0; walker < Walkers; walker++)
            walkers.Add(Object.Put("Walker", new SpriteRenderer(Staircase.Silence) { Order = Tower.Front }));
    }

    protected override void LateUpdate()
    {
        progress = (progress + Clock.Delta / SecondsOnTheWay) % 1;
        var ears = vedud.PlaceOf("head");
        for (var walker = 0; walker < Walkers; walker++)
        {
            walkers[walker].Object.IsOn = mic.IsRecording;
            walkers[walker].Sprite = mic.Measure.IsSpeaking ? Staircase.Speaking : Staircase.Silence;
            var way = (progress + (float)walker / Walkers) % 1;
            var place = Vector2.Lerp(Vector2.Lerp(child, ears + bow, way), Vector2.Lerp(ears + bow, ears, way), way);
            walkers[walker].Object.Position = new Vector3(place, 0);
        }
    }
}
