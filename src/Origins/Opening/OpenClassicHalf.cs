using Corvanta.Zadarid.TimeOut;

namespace Corvanta.Zadarid.Platform.OX;

/// <summary>The classic half is open: it begins with the story of the first day, and from then on at the headquarters.</summary>
public sealed class OpenClassicHalf : ClassicHalf
{
    [BuiltIn("ClassicHalf")]
    public static Template Template { get; } = new("ClassicHalf", made => made.Add(new OpenClassicHalf()));

    public override bool GetOXCompleted() => new OpeningExperienceServices().GetOXCompleted();

    public override void LaunchOXScene() => new OpeningExperienceServices().LaunchOXScene();

    public override void LaunchProfileScene()
    {
        if (Countdown.instance is { IsTooLate: true })
            LoadSceneWithCanvasFading.LoadNextSceneWithCanvasFade(LateVisit.SceneName, LoadSceneWithCanvasFading.BLUE);
        else
            ProfileSceneSelector.LaunchProfileScene();
    }
}
