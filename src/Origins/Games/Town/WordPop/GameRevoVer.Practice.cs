using static Corvanta.AnalyticsSystem.Zadarid.AnalyticsSystemEventsConstantOrigins;
using Sounds = Corvanta.Games.Town.WordPop.PopSounds;

namespace Corvanta.Games.Town.WordPop;

// Before the first flight Vodo wobbles, and only two buttons that are held together keep him still.
public sealed partial class GameRevoVer
{
    const float SecondsToFill = 2.2f;
    const float SecondsToDrain = 0.5f;

    static readonly Vector2 boltPlace = new(-2.1f, 1.6f);
    static readonly Vector2 hovering = new(1.7f, 0.2f);

    float filled;

    Story Practise()
    {
        Sounds.VodoFloatsIn.Play();
        vodo.FlyTo(hovering, 1.6f);
        yield return Say(PopLines.Hello);
        Sounds.VodoShakes.Play();
        vodo.Wobble = 1;
        vodo.Haste = 1.8f;
        yield return Say(PopLines.Wobbling);
        Sounds.VodoWobbles.Play();

        var bolt = PutBolt();
        foreach (var side in GameConstantsRevoVer.Sides)
            PutBoard(new ReadyPanel(side));
        AskFor(PopLines.CanYouHold);
        StartRoutine(Fill(bolt));
        yield return Wait.For(LetHold(() => filled >= 1));

        PopLines.BoltFills.Stop();
        PopLines.Ready.Play();
        RevoVerStatus.IsPractised = true;
        UpdateFueStatus();
        AnalyticsSystemManager.LogAnalyticsPropertiesGameEvents?.Invoke(RevoverTutorialCompleted, false);
        Particles.Burst(ParticleKind.Stars with { Burst = 24 }, boltPlace);
        vodo.Haste = 1;
        vodo.Play("cheer");
        boards.ForEach(board => board.Leave());
        boards.Clear();
        yield return Say(PopLines.HeldStill);
        bolt.MoveBy(new Vector2(0, 9), 0.6f).Eased(Ease.InBack).Then(bolt.Destroy);
        vodo.FlyTo(Heavens.BelowAll);
        yield return Say(PopLines.HoldYourEars);
    }

    StageObject PutBolt()
    {
        var bolt = Put("Bolt", boltPlace + new Vector2(0, 9));
        bolt.Put("Thread", new SpriteRenderer(Heavens.Thread) { Order = Heavens.Boss - 1 });
        bolt.Put("Plate", new SpriteRenderer(Boards.BoltPlate) { Order = Heavens.Boss });
        bolt.Put("Empty", new SpriteRenderer(Boards.EmptyBolt) { Order = Heavens.Boss + 1 });
        bolt.Put("Filling", new SortingGroup { Order = Heavens.Boss + 2 })
            .Object.Put("Full", new SpriteRenderer(Boards.Bolt));
        bolt.MoveTo(boltPlace, 0.9f).Eased(Ease.OutBack);
        return bolt;
    }

    // The fuller it is, the calmer he hovers.
    Story Fill(StageObject bolt)
    {
        var filling = bolt.Child("Filling")!.Need<SortingGroup>();
        while (filled < 1)
        {
            var isHeld = boards.TrueForAll(board => board.IsHeld);
            if (!isHeld)
                PopLines.BoltFills.Stop();
            else if (!PopLines.BoltFills.IsPlaying())
                PopLines.BoltFills.Play();
            filled = Math.Clamp(filled + (isHeld ? Clock.Delta / SecondsToFill : -Clock.Delta / SecondsToDrain), 0, 1);
            vodo.Wobble = 1 - filled;
            filling.Clip = new Box(new(-2, -Boards.HalfBolt), new(2, -Boards.HalfBolt + 2 * Boards.HalfBolt * filled));
            yield return Wait.Frame;
        }
    }
}
