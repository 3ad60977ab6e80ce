using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>
/// A cloud bears a number, and is tapped so many times. When that is enough, the child decides: the cloud waits for it to
/// stop. A flying horse gathers the stars that have come out.
/// </summary>
[Scene("Cloud Count"), NeedsLesson, Habits(Habit.CountsAlong)]
public sealed partial class CloudCount() : BeatGame("Cloud", Colour.Egg)
{
    const float Flight = 0.7f;
    const float Reach = 1.6f;
    const float AcrossTheSky = 3.4f;
    const float RoundTheSky = 5;

    // Who counts has stopped by then, and who only taps has not.
    const float Rest = 1.6f;
    const int MostStarsToSpare = 3;

    readonly Cloud cloud = new();
    readonly Actor feather = new(WingedHorse.Front) { HasShadow = false };
    readonly Actor bot = new(Bots.Front);
    readonly List<CountedStar> stars = [];
    readonly List<StageObject> hollows = [];
    StageObject rainbow = null!;

    // Only who stops then has counted.
    bool isEnough;

    // Who taps along with it has not counted wrong, whoever was first.
    bool isSharedWithHand;

    private protected override CentralObject Central => cloud;

    protected override float TimeToThink => Patience.Reading;

    protected override IEnumerable<Asset> Needs => [CloudSky.Paper, CloudSky.Cloud, WingedHorse.Front, Bots.Front];

    protected override void Cast()
    {
        Put("Scenery", new SpriteRenderer(CloudSky.Scenery), CloudSky.Corner).With(Sparkling(Sounds.Tap));
        rainbow = Put("Rainbow");
        Put("Cloud", cloud, CloudSky.CloudPlace + new Vector2(0, 11));
        Put("Bot", bot.Wear("lilac cap"), CloudSky.BotPlace)
            .Sized(1.3f)
            .With(new Tappable { Tapped = { () => bot.Play("hop"), () => Sounds.Tap.Play() } });
        Put("Banks", new SpriteRenderer(CloudSky.Banks), CloudSky.Corner);
        Put("Feather", feather.SpeaksAs("Feather"), CloudSky.Wings)
            .With(new Tappable { Tapped = { () => feather.Play("catch"), () => Sounds.Tap.Play() } });
    }

    protected override bool IsPlayable(Question question) => NumberOf(question) > 0;

    protected override Story Play()
    {
        Back.Leaving += Stop;
        Sounds.BGM.Play();
        feather.Play("fly");
        yield return Enter();

        BringFeather();
        foreach (var (number, question) in WordsDue)
        {
            // From then on, the number alone tells when to stop.
            if (number == 0)
                HangHollows(NumberOf(question));
            Begin(number, Present(number, question));
            yield return AskForTaps(Count(question));
            if (!isSharedWithHand)
                yield return Wait.For(LetStop());
            Stop();
            yield return Guide.Finishes();
            yield return Wait.For(Sneeze(number));
            yield return Wait.For(GatherStars());
        }

        yield return Wait.For(FillTheSky());
        yield return Wait.For(FlyWithStars());
        Finish();
    }

    protected override void OnLastTap() => isEnough = true;

    // Who leaves does so, too.
    void Stop()
    {
        if (isEnough)
            CompleteWord();
        isEnough = false;
    }

    static int NumberOf(Question question) => int.TryParse(question.Wanted.Text, out var number) ? number : 0;

    void BringFeather()
    {
        Sounds.PopIn.Play();
        feather.MoveTo(CloudSky.Perch, 1.2f).Eased(Ease.OutCubic);
    }

    Story Present(int number, Question question)
    {
        yield return cloud.Bring(question.Wanted.Text);
        Sounds.CloudEnabled.Play();
        yield return question.Wanted.Audio.PlayCurriculum().AsDelay();
        yield return Introduce(number);
    }

    // Every tap counts at once, however fast the child is.
    Story Count(Question question)
    {
        var goal = NumberOf(question);
        Beat flight = Wait.Frame;
        for (var count = 1; count <= goal; count++)
        {
            var word = question.Parts.ElementAtOrDefault(count - 1)?.Audio;
            if (!HasCounted(count - 1))
            {
                yield return NextTap();
                CountTap(count - 1, goal);
                isSharedWithHand = DoneBy == Doer.Hand;
                var saying = word.PlayCurriculum();
                // Who taps along at once would cut off a number that still waits for Feather's sentence.
                if (isSharedWithHand && Guide.IsSpeaking)
                    yield return saying.AsDelay();
            }
            // The others are on the stars.
            if (count == goal)
                cloud.CountAloud();
            cloud.Shrink((float)count / goal);
            flight = FreeStar(count, goal, word);
        }
        cloud.IsAwaited = false;
        yield return Wait.All(flight, Wait.While(AudioHandler.IsCurriculumPlaying));
    }

    // A star that is more than the number looks out, and slips back.
    Story LetStop()
    {
        // What came while the last star was flying belongs to the tap that has freed it.
        cloud.TakeTap();
        for (var spare = 0; spare < MostStarsToSpare; spare++)
        {
            // It is not asked for.
            var more = Wait.Until(() => cloud.IsTapped);
            yield return Wait.Any(more, Wait.Seconds(Rest));
            if (!more.IsOver)
                break;
            cloud.TakeTap();
            Sounds.Boing.Play();
            var star = Put("Star to spare", new SpriteRenderer(CloudSky.StarOf(Done.Count)), cloud.Middle);
            star.JumpTo(cloud.Middle, 3.4f, 0.9f).Then(star.Object.Destroy);
            Miss();
        }
    }

    Beat FreeStar(int count, int goal, SoundClip? word)
    {
        Sounds.Correct.FromTake(count - 1).Play();
        var star = Put("Star", new CountedStar(Done.Count, count, word, CloudSky.SizeOfStars(goal)), cloud.Middle);
        stars.Add(star);
        return star.FlyTo(CloudSky.StarPlace(count - 1, goal), Flight);
    }

    // That is the end of the cloud, and blows everybody about, further with each number.
    Story Sneeze(int number)
    {
        yield return cloud.Sneeze();
        cloud.Burst();
        var force = 1 + 0.25f * number;
        bot.Play("surprise");
        bot.JumpTo(CloudSky.BotPlace, 2.8f * force, force).Eased(Ease.Linear);
        bot.TurnBy(360, force).Eased(Ease.InOutCubic);
        feather.Punch(new Vector2(0.9f, 0.5f) * force, 1.2f, vibrato: 3);
        foreach (var (i, star) in stars.Index())
        {
            star.PunchTurn(i % 2 == 0 ? 60 : -60, 1.2f, vibrato: 4);
            star.Punch(new Vector2(i % 2 == 0 ? 0.3f : -0.3f, 0.4f), 1, vibrato: 4);
        }
        if (number == 0)
            Say(Sounds.BlessYou);
        yield return Wait.Seconds(1.2f);
        bot.Play("cheer");
        Sounds.HarpWin.Play();
        yield return Wait.Seconds(0.5f);
    }
}
