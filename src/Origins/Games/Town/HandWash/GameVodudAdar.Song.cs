using Corvanta.Dovodizudud.GameUI;
using static Corvanta.Games.Town.HandWash.WashSounds;

namespace Corvanta.Games.Town.HandWash;

// Clean hands clap to the song that is as long as washing takes.
public sealed partial class GameVodudAdar
{
    const string SongEvent = "VodudAdarSong";
    const string Country = "Canada";
    const float BetweenClaps = 0.6f;

    Story Celebrate()
    {
        Guide.IsHeldBack = true;
        var farewell = Chat([
            .. stars == AllStars ? (WashSounds[])[Dialogue_Pellix_Ending1] : [],
            Dialogue_Vizi_Ending1,
            Chance.Pick([Dialogue_Pellix_Ending2, Dialogue_Pellix_Ending3, Dialogue_Pellix_Ending4]),
            Dialogue_Pellix_Ending5,
            Dialogue_Vizi_Ending2,
        ]);
        yield return Wait.For(ClapAlong(Dry(), farewell));
        yield return Wait.For(Chat(Dialogue_Pellix_Ending6, Dialogue_Vizi_Ending3));
    }

    /// <summary>Until the song is over, or the child has had enough of it.</summary>
    /// <param name="before">What becomes of the hands first.</param>
    Story ClapAlong(params Story[] before)
    {
        List<StageObject> hands = [PutClean(-1), PutClean(1)];
        foreach (var story in before)
            yield return Wait.For(story);
        var isSkipped = false;
        Action skip = () => isSkipped = true;
        PauseMenuController.OnSkip += skip;
        BGMusic.FadeVolume(0, 0.6f);
        ReportSong(SongEvent, Country, hasEnded: false);
        if (!VodudAdarSong.IsPlaying())
            VodudAdarSong.Play();
        try
        {
            while (VodudAdarSong.IsPlaying() && !isSkipped)
                yield return Wait.For(Clap(hands));
        }
        finally
        {
            // Also when the child leaves in the middle of the song.
            PauseMenuController.OnSkip -= skip;
        }
        VodudAdarSong.Stop();
        ReportSong(SongEvent, Country, hasEnded: true);
        Particles.Burst(ParticleKind.Confetti, default);
        gale.Play("wave");
        vizi.Play("wave");
    }

    static StageObject PutClean(int side)
    {
        var hand = new StageObject("Clean hand") { LocalPosition = new Vector3(2 * side, -10, 0) };
        hand.Put("Arm", new SpriteRenderer(WashPose.Arm) { Order = Washroom.Still });
        hand.Put("Hand", new SpriteRenderer(WashPose.Clean) { Order = Washroom.Still + 1, FlipX = side > 0 });
        hand.Add(new Toy(() => SFX_BubblePop.Play()));
        hand.MoveYTo(-2.4f, 0.6f).Eased(Ease.OutBack);
        return hand;
    }

    Story Dry()
    {
        var towel = Put("Towel", new SpriteRenderer(Washroom.Towel) { Order = Washroom.Rubbing }, new Vector2(0, 8));
        yield return towel.MoveYTo(-0.6f, 0.5f).Eased(Ease.OutBack);
        SFX_LoadingDry.Play();
        yield return towel.MoveBy(new Vector2(1.1f, 0.3f), 0.28f).Eased(Ease.InOutSine).ThereAndBack().Times(6);
        yield return towel.MoveYTo(9, 0.5f).Eased(Ease.InBack);
        towel.Object.Destroy();
        SFX_StarSparkles.Play();
    }

    // There are bubbles to pop meanwhile.
    Story Clap(List<StageObject> hands)
    {
        foreach (var hand in hands)
        {
            hand.MoveXTo(0.95f * MathF.Sign(hand.Position.X), BetweenClaps / 2).Eased(Ease.InQuad).ThereAndBack();
            hand.PunchScale(0.05f, BetweenClaps, vibrato: 4);
        }
        gale.Play("hop");
        vizi.Play("hop");
        Put("Bubble", new SoapBubble(), new Vector2(Chance.Range(-7, 7f), -4.5f));
        yield return Wait.Seconds(2 * BetweenClaps);
    }
}
