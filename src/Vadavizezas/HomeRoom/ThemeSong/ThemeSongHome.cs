/*
 * Plays the last verse, from 20.1 seconds on. Cast puts everything in place beforehand, with the
 * first bot and the blackboard at size 0, and Act brings them out at fixed song times. Having no
 * end time, the picture is not pulled out to the left like the others. Moves that are not awaited
 * run beside the steps that follow, so their lengths are fitted to the next At.
 */
using Corvanta.Look;
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.ThemeSong;

/// <summary>"Up in the air, under the stair": bots are found everywhere, and brought home to the child.</summary>
[Scene(nameof(ThemeSongHome))]
[HomeRoom.NeedsResident]
public sealed class ThemeSongHome() : ThemeSongPicture(Begins)
{
    public const float Begins = 20.1f;

    StageObject stair = null!;
    StageObject paper = null!;
    StageObject blackboard = null!;
    Actor pellix = null!;
    Actor[] bots = [];

    protected override void Cast()
    {
        stair = PutProp(ThemeSongScenery.Stair, 660, 960).Object;
        blackboard = PutProp(ThemeSongScenery.Blackboard, 960, 900).Sized(0).Object;
        var name = new TextRenderer("Hello!", 1)
        {
            Colour = Look.Paper.Colour.Cream,
            Area = new(3.1f, 1.4f),
            AutoSize = (0.3f, 1),
            HasTags = false,
        };
        // The controller replaces "Hello!" with the child's name on its first frame, if there is a
        // user; otherwise the greeting stays.
        blackboard.Put("Name", name, new Vector2(0, 2.04f)).Object.Add(new ThemeSongBlackboardController(name));
        pellix = PutPellixInTheWings(960).Sized(0.9f);
        bots =
        [
            PutBot("teal party", 790, 956).Sized(0),
            PutBot("marigold beanie", 1250, 956),
            PutBot("lilac crown", 1450, 956),
            PutBot("rose chef", 1650, 956),
        ];
        paper = PutProp(ThemeSongScenery.Paper, 1450, 970).Object;
    }

    protected override Story Act()
    {
        yield return At(20.7f);
        pellix.Play("cheer");
        Leap(pellix, 840, 508, seconds: 1.05f, height: 1.2f);
        yield return At(23.3f);
        bots[0].ScaleTo(1, 0.35f).Eased(Ease.OutBack);
        bots[0].Play("wave");
        yield return At(24.8f);
        pellix.Play("point");
        paper.ShakeTurn(3, 0.6f);
        yield return At(25.8f);
        // The paper is gone by 26.7, just before the first of the three bots there hops at 26.77.
        // The others follow at 27.29 and 27.81.
        paper.MoveYTo(6, 0.9f, local: true).Eased(Ease.InBack);
        for (var count = 1; count <= 3; count++)
        {
            yield return At(26.25f + 0.52f * count);
            bots[count].Play("hop");
        }

        yield return At(28.9f);
        pellix.HasShadow = false;
        Leap(pellix, 1300, 560, seconds: 2, height: 0.6f, hops: 4);
        pellix.Play("fly");
        stair.ScaleYTo(0, 0.5f).Eased(Ease.InBack);
        yield return At(31);
        blackboard.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        foreach (var (bot, x) in bots.Zip((float[])[420, 630, 1290, 1500]))
            Leap(bot, x, 970, seconds: 2.05f, height: 0.5f, hops: 4);
        // Pellix and the bots leap for the same 2.05 seconds, so waiting for him alone is enough:
        // all have landed by 33.05, before the wave.
        yield return Leap(pellix, 1720, 960, seconds: 2.05f);
        pellix.FacesLeft = pellix.HasShadow = true;
        pellix.Play("idle");
        yield return At(33.1f);
        yield return Everybody("wave");
        yield return At(37.2f);
        yield return Everybody("hop");
        yield return At(39.3f);
        yield return Everybody("cheer");
    }

    Beat Everybody(string motion) => Wait.All([pellix.Play(motion), .. bots.Select(bot => bot.Play(motion))]);
}
