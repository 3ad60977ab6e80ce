using Corvanta.Zadarid;
using static Corvanta.Games.Town.HandWash.WashSounds;

namespace Corvanta.Games.Town.HandWash;

/// <summary>
/// Under a lens, clean hands are full of germs. The child rubs them off, in seven ways, and then once more without seeing
/// them, for up to three stars.
/// </summary>
[Scene("GameVodudAdar&TheVirus")]
public sealed partial class GameVodudAdar() : InGame("VodudAdar", new AudioDB<WashSounds>(table: "Covid19.AudioClips"))
{
    const float BetweenLines = 0.3f;

    readonly Actor gale = new(WashPuppets.Gale) { Order = Washroom.Friends };
    readonly Actor vizi = new(WashPuppets.Vizi) { Order = Washroom.Friends };
    readonly List<Toy> medals = [];
    ScrubHand scrub = null!;
    StageObject stream = null!;
    Toy faucet = null!;
    Toy radio = null!;
    int tapped = -1;

    public override IEnumerable<Question> Taught => [Washing(1, "germs"), Washing(2, "clean hands")];

    protected override IEnumerable<Asset> Needs =>
        [Washroom.Sheet, WashPose.Sheet, WashPuppets.Gale, WashPuppets.Vizi, Pellix.Front, .. Comic.Needs];

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Scenery", new SpriteRenderer(Washroom.Scenery), Washroom.Corner).With(Sparkling(SFX_BubblePop));
        stream = Put("Stream", new SpriteRenderer(Washroom.Stream) { Order = Washroom.Water }, Washroom.Spout).Object;
        stream.LocalScale = new Vector3(1, 0, 1);
        faucet = PutToy("Faucet", Washroom.Faucet, Washroom.Spout, () => Run(isOn: stream.LocalScale.Y < 0.5f));
        radio = PutToy("Radio", Washroom.Radio, Washroom.RadioPlace, TapRadio);
        foreach (var (number, pose) in WashPose.All.Index())
            medals.Add(PutToy("Medal", pose.Medal, Washroom.MedalPlace(number), () => TapMedal(number)));
        scrub = Put("Rubbing hand", new ScrubHand(Hand), Washroom.Away);
        PutFriend("Gale", gale, Washroom.Gale, 1.15f);
        PutFriend("Vizi", vizi, Washroom.Vizi, 1.25f);
    }

    // What happens.
    protected override Story Play()
    {
        Hand.Speaks = false;
        BGMusic.Play();
        TakeUpTicks();
        yield return Enter();
        if (!IsFirstVisit)
            yield return Wait.For(WashOrSing());
        if (VodudAdarSong.IsPlaying())
        {
            yield return Wait.For(ClapAlong());
            Back.LeadsTo = VodudAdarRestart.SceneName;
            Back.Leave();
            yield break;
        }
        foreach (var washing in Questions.Cast<LevelQuestion>())
            yield return Wait.For(washing.Number == 1 ? WashGermsOff() : WashByHeart());
        yield return Wait.For(Celebrate());
        Finish();
    }

    protected override string? StepOf(LevelQuestion question) => null;

    static LevelQuestion Washing(int number, string what) =>
        new($"WashHands{number}", number, new Item(what, null, null, null), [], []);

    Toy PutToy(string name, Sprite picture, Vector2 place, Action answer)
    {
        Toy toy = new(answer);
        Put(name, new SpriteRenderer(picture) { Order = Washroom.Water + 1 }, place).With(toy);
        return toy;
    }

    void PutFriend(string name, Actor friend, Vector2 place, float size) =>
        Put(name, friend.SpeaksAs(name), place).Sized(size).With(new Toy(() => Greet(friend)));

    static void Greet(Actor friend)
    {
        SFX_BubblePop.Play();
        friend.Play("hop");
    }

    void Run(bool isOn)
    {
        if (isOn)
            SFX_LoadingWater.Play();
        else
            SFX_LoadingWater.Stop();
        stream.ScaleYTo(isOn ? 1 : 0, 0.3f);
    }

    // The radio sings. Nobody talks over it, and it doesn't sing over anybody.
    Beat Say(WashSounds line, Moment? insteadOf = null)
    {
        if (VodudAdarSong.IsPlaying())
            SwitchRadio();
        return base.Say(line, insteadOf);
    }

    static void TapRadio()
    {
        SFX_BubblePop.Play();
        if (VodudAdarSong.IsPlaying() || !Ducking.IsAnyoneHeard())
            SwitchRadio();
    }

    static void SwitchRadio()
    {
        if (VodudAdarSong.IsPlaying())
            VodudAdarSong.Stop();
        else
            VodudAdarSong.Play();
        BGMusic.FadeVolume(VodudAdarSong.IsPlaying() ? 0 : 1, 0.5f);
    }

    void TapMedal(int number)
    {
        SFX_BubblePop.Play();
        tapped = number;
    }

    // Who knows the washroom may have its song first.
    Story WashOrSing()
    {
        Guide.IsHeldBack = true;
        Say(Dialogue_Gale_WashOrSing);
        gale.Play("wave");
        var song = radio.Tap();
        yield return Offer(Wait.Any(faucet.Tap(), song), CallBoth, () => Hand.Tap(faucet));
        FallSilent();
        Run(isOn: false);
        if (song.IsOver && !VodudAdarSong.IsPlaying())
            SwitchRadio();

        Beat CallBoth()
        {
            faucet.PunchScale(0.12f, 0.7f, vibrato: 4);
            return radio.PunchScale(0.12f, 0.7f, vibrato: 4).After(0.5f);
        }
    }

    /// <summary>One after the other, with a breath between them.</summary>
    Story Chat(params IEnumerable<WashSounds> lines)
    {
        foreach (var line in lines)
        {
            yield return Say(line);
            yield return Wait.Seconds(BetweenLines);
        }
    }

    /// <summary>What is still to be washed. A child that was called away finds its ticks.</summary>
    List<int> TakeUpTicks()
    {
        medals.ForEach(medal => medal.Object.Child("Tick")?.Destroy());
        var all = Enumerable.Range(0, WashPose.All.Count).ToList();
        all.FindAll(number => HasDone(DeedOf(number))).ForEach(PutTick);
        return all.FindAll(number => !HasDone(DeedOf(number)));
    }

    static string DeedOf(int number) => $"{Answered} {number}";

    /// <param name="washed">So many germs by the child itself.</param>
    void Tick(int number, int washed)
    {
        Note(DeedOf(number), $"{washed}");
        PutTick(number);
    }

    void PutTick(int number)
    {
        var tick = medals[number]
            .Object.Put("Tick", new SpriteRenderer(WashPose.Tick) { Order = Washroom.Medals + 1 }, new(0.4f, -0.4f));
        tick.Object.LocalScale = new Vector3(2.5f);
        tick.ScaleTo(1, 0.35f).Eased(Ease.OutBack);
    }
}
