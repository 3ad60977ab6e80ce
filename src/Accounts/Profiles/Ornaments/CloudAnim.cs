namespace Corvanta.Accounts;

/// <summary>Lets clouds drift to the left, and come round again.</summary>
public sealed class CloudAnim : Component
{
    const float Edge = 19.9f;

    public StageObject? _background { get; init; }

    public required IReadOnlyList<StageObject> cloudsImages { get; init; }

    /// <summary>For each cloud, the units it moves in a sixtieth of a second.</summary>
    public required IReadOnlyList<float> cloudSpeeds { get; init; }

    protected override void OnFirstFrame()
    {
        _background?.IsOn = true;
        foreach (var cloud in cloudsImages)
            cloud.IsOn = true;
    }

    protected override void Update()
    {
        for (var i = 0; i < cloudsImages.Count; i++)
        {
            var place = cloudsImages[i].Position;
            cloudsImages[i].Position = place with
            {
                X = place.X > -Edge ? place.X - cloudSpeeds[i] * 60 * Clock.Delta : Edge,
            };
        }
    }
}
