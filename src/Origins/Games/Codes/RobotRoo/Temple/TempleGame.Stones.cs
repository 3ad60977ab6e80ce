using Sounds = Corvanta.Games.Codes.RobotRoo.RRMayanAudioDB;

namespace Corvanta.Games.Codes.RobotRoo;

// What is carved on a stone comes out of it.
public sealed partial class TempleGame
{
    const float SizeOfShown = 0.72f;
    const float ReachOfQuetzal = 2.4f;

    static readonly SoundTable surprises = SoundTable.Named("RRMayan.surprises");

    // What lands on the keeper, and how he takes it.
    static readonly Dictionary<string, (ParticleKind Kind, string Motion)> landings = new()
    {
        ["sun"] = (ParticleKind.Stars with { Burst = 24 }, "flinch"),
        ["water"] = (ParticleKind.Splash with { Burst = 40 }, "flinch"),
        ["corn"] = (ParticleKind.Confetti with { Burst = 40, Colours = [Colour.Cream, Colour.Marigold] }, "flinch"),
        ["paw"] = (ParticleKind.Hearts, "tickled"),
        ["moon"] = (ParticleKind.Sparks with { Burst = 16 }, "snooze"),
        ["snake"] = (ParticleKind.Dust, "flinch"),
        ["leaf"] = (ParticleKind.Leaves with { Burst = 30 }, "tickled"),
        ["eye"] = (ParticleKind.Stars, "flinch"),
        ["mountain"] = (ParticleKind.Dust with { Burst = 30 }, "flinch"),
    };

    int giftsForQuetzal;

    static SoundTable Names => SoundTable.Named("RRMayanCurriculumAudioHandler.curriculumAudioClips");

    protected override Story Perform()
    {
        Sounds.UIUp.Play();
        dark.PoolAt(TempleParts.Row, LampWidth).ShowDarkBackground();
        row.Raise();
        yield return Wait.Seconds(0.6f);
        var surprise = 1f;
        foreach (var place in row.Places.Where(place => !place.Block!.IsRight).ToList())
            if (row.IsRight(place))
                yield return Wait.For(Free(place));
            else
            {
                yield return Wait.For(Burst(place, surprise));
                surprise = 0.4f;
            }
        dark.HideDarkBackground();
    }

    protected override Story Reopen()
    {
        Sounds.UIDown.Play();
        yield return row.Lower();
    }

    // Answers how long that takes.
    static float SayName(int stone) => AudioHandler.PlayCurriculum(ClipOf(Names.Entries[Stones.SignOf(stone)]));

    static StageObject TakeOut(int stone, Vector2 place)
    {
        var thing = new StageObject("Picture")
        {
            LocalPosition = new Vector3(place, 0),
            LocalScale = new Vector3(0.1f),
        };
        thing.Add(new SpriteRenderer(TempleParts.Pictures[Stones.SignOf(stone)]) { Order = CodeRow.Held });
        return thing;
    }

    protected override Story ShowCode()
    {
        yield return Wait.While(() => Ducking.IsAnyoneHeard());
        quetzal.Play("show");
        List<StageObject> shown = [];
        dark.PoolAt(TempleParts.Row, LampWidth).ShowDarkBackground();
        try
        {
            // What has been freed already hovers over its own place.
            foreach (var place in row.Places.Where(static place => place.Block is not { IsRight: true }))
            {
                var stone = row.Code[place.Index];
                Sounds.CodeAppear.Play();
                shown.Add(StoneBlock.Show(stone, TempleRow.Over(place), SizeOfShown));
                yield return Wait.Seconds(Math.Max(0.7f, 0.2f + SayName(stone)));
            }
            yield return Wait.Seconds(1);
            Sounds.SFX_CodeDisappear.Play();
        }
        finally
        {
            shown.ForEach(Vanish);
            dark.HideDarkBackground();
        }
    }

    static void Vanish(StageObject shown) => shown.ScaleTo(0, 0.25f).Eased(Ease.InBack).Then(shown.Destroy);

    void Release(Place place)
    {
        var thing = TakeOut(place.Block!.Number, place.Object.Position.AsVector2());
        freed.Add(thing);
        thing.ScaleTo(0.8f, 0.4f).Eased(Ease.OutBack);
        thing.JumpTo(TempleRow.Over(place), 0.6f, 0.4f);
    }

    Story Free(Place place)
    {
        var block = place.Block!;
        block.Act();
        Sounds.CodeMatch.Play();
        Release(place);
        yield return Wait.Seconds(0.45f);
        block.IsRight = true;
        Sounds.Correct.Play();
        yield return Wait.Seconds(0.25f);
    }

    /// <param name="surprise">The first one takes its time; then everybody knows what is coming.</param>
    Story Burst(Place place, float surprise)
    {
        var (block, wanted) = (place.Block!, row.Code[place.Index]);
        Sounds.CodeAppear.Play();
        var shown = StoneBlock.Show(wanted, TempleRow.Over(place), SizeOfShown);
        yield return Wait.Seconds(0.6f * surprise);
        Sounds.Wrong.Play();
        block.Shake(0.14f, 0.5f);
        yield return Wait.Seconds(0.4f * surprise);

        var sign = Stones.SignOf(block.Number);
        var (kind, motion) = landings[Stones.Signs[sign]];
        var thing = TakeOut(block.Number, place.Object.Position.AsVector2());
        thing.ScaleTo(1.2f, 0.5f);
        thing.TurnBy(-360, 0.55f);
        yield return thing.JumpTo(quetzal.PlaceOf("head") + new Vector2(0, 0.4f), 2.2f, 0.55f).Eased(Ease.Linear);
        Tune.Overlay(ClipOf(surprises.Entries[sign]));
        Particles.Burst(kind, quetzal.PlaceOf("head"));
        quetzal.Play(motion);
        thing.JumpTo(new Vector2(thing.Position.X + 1.6f, -8), 1.5f, 0.9f).Then(thing.Destroy);
        row.SendHome(block);
        yield return Wait.Seconds(surprise);
        Vanish(shown);
    }

    void Try(Block block)
    {
        Sounds.Tap.Play();
        block.Act();
        SayName(block.Number);
    }

    void AskQuetzal()
    {
        Sounds.Tap.Play();
        quetzal.Play("show");
        if (!IsBuilding || IsShowing)
            return;
        if (!Ducking.IsAnyoneHeard())
            Say(row.IsEmpty ? Sounds.RRMayan_PutCode : Sounds.RRMayan_NeedCode, insteadOf: Moment.Task);
        row.Pulse();
        Repeat();
    }

    void AskPlace(Place place)
    {
        Sounds.SilhouetteAppears.Play();
        place.Blink();
        row.Pulse();
    }

    void OnStrayed(Block block)
    {
        Sounds.FlyBack.Play();
        if (Vector2.Distance(block.Object.Position.AsVector2(), TempleParts.Perch + Vector2.UnitY) > ReachOfQuetzal)
            return;
        quetzal.Play("tickled");
        Say(giftsForQuetzal++ == 0 ? Sounds.RRMayan_DragDisc : Sounds.RRMayan_DragSlot);
        if (giftsForQuetzal > 1)
            ShowHow();
    }
}
