using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>A cloud bears a number, and is tapped so many times. A flying horse gathers the stars that come out.</summary>
[Scene("Cloud Count"), NeedsLesson]
public sealed class CloudCount() : BeatGame("Cloud", Colour.Egg)
{
    const float Flight = 0.7f;
    const float Reach = 1.6f;
    const float AcrossTheSky = 3.4f;

    readonly Cloud cloud = new();
    readonly Actor feather = new(Feather.Front) { HasShadow = false };
    readonly Actor bot = new(Bots.Front);
    readonly List<CountedStar> stars = [];
    readonly List<StageObject> hollows = [];

    private protected override CentralObject Central => cloud;

    protected override IEnumerable<Asset> Needs => [CloudSky.Paper, CloudSky.Cloud, Feather.Front, Bots.Front];

    protected override void Cast()
    {
        Put("Scenery", new SpriteRenderer(CloudSky.Scenery), CloudSky.Corner).With(Sparkling(Sounds.Tap));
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
        Sounds.BGM.Play();
        feather.Play("fly");
        yield return Enter();

        foreach (var (number, question) in Questions.Index())
        {
            HangHollows(NumberOf(question));
            yield return cloud.Bring(question.Wanted.Text);
            if (number == 0)
                yield return Wait.For(BringFeather());
            Sounds.CloudEnabled.Play();
            Begin(number);
            yield return AskForTaps(Count(question));
            CompleteQuestion(number);
            yield return Wait.For(Burst());
            yield return Wait.For(GatherStars());
        }

        Complete();
        yield return Wait.For(FillTheSky());
        Finish();
    }

    static int NumberOf(Question question) => int.TryParse(question.Wanted.Text, out var number) ? number : 0;

    Story BringFeather()
    {
        Sounds.PopIn.Play();
        yield return feather.MoveTo(CloudSky.Perch, 1.2f).Eased(Ease.OutCubic);
        yield return Introduce();
    }

    // Every tap counts at once, however fast the child is.
    Story Count(Question question)
    {
        var goal = NumberOf(question);
        Beat flight = Wait.Frame;
        for (var count = 1; count <= goal; count++)
        {
            yield return NextTap();
            CountTap();
            var word = question.Parts.ElementAtOrDefault(count - 1)?.Audio;
            word.PlayCurriculum();
            cloud.CountAloud();
            cloud.Shrink((float)count / goal);
            flight = FreeStar(count, goal, word);
        }
        yield return Wait.All(flight, Wait.While(AudioHandler.IsCurriculumPlaying));
    }

    Beat FreeStar(int count, int goal, SoundClip? word)
    {
        Sounds.Correct.FromTake(count - 1).Play();
        var star = Put("Star", new CountedStar(count, word), cloud.Middle);
        stars.Add(star);
        return star.FlyTo(CloudSky.StarPlace(count - 1, goal), Flight);
    }

    Story Burst()
    {
        cloud.Burst();
        bot.Play("cheer");
        Sounds.HarpWin.Play();
        yield return Wait.Seconds(0.7f);
    }

    // She flies along under the stars, and each that she passes comes along.
    Story GatherStars()
    {
        Sounds.Ending.Play();
        yield return feather.MoveAlong(CloudSky.WayAlongTheStars, AcrossTheSky).Meanwhile(CatchStars);
        stars.ForEach(star => star.BeCaught(feather));
        stars.Clear();
        hollows.ForEach(hollow => hollow.Destroy());
        hollows.Clear();
        ComeBack();
    }

    Tween ComeBack()
    {
        Sounds.Ending.FadeOut(1);
        feather.Object.Position = new Vector3(CloudSky.Wings, feather.Object.Position.Z);
        return feather.MoveTo(CloudSky.Perch, 1.2f).Eased(Ease.OutCubic);
    }

    void CatchStars()
    {
        var near = stars.FindAll(star => Math.Abs(star.Object.Position.X - feather.Object.Position.X) < Reach);
        foreach (var star in near)
            star.BeCaught(feather);
        stars.RemoveAll(near.Contains);
        if (near.Count > 0)
            feather.Play("catch");
    }

    // All that was counted in this game comes out again, and stays.
    Story FillTheSky()
    {
        var counted = Questions
            .SelectMany(question => Enumerable.Range(1, NumberOf(question)).Select(count => (question, count)))
            .ToList();
        var outro = Say(Sounds.Outro);
        Sounds.Ending.Play();
        var flight = feather.MoveAlong(CloudSky.WayAlongTheStars, AcrossTheSky);
        foreach (var (place, (question, count)) in counted.Index())
        {
            var word = question.Parts.ElementAtOrDefault(count - 1)?.Audio;
            var from = feather.Object.Position.AsVector2() + Vector2.UnitY;
            Put("Star", new CountedStar(count, word), from).FlyTo(CloudSky.SkyPlace(place, counted.Count), Flight);
            Sounds.Correct.FromTake(place % 10).Play();
            yield return Wait.Seconds(AcrossTheSky / counted.Count);
        }
        yield return flight;
        bot.Play("cheer");
        yield return Wait.All(outro, ComeBack());
    }

    void HangHollows(int goal)
    {
        for (var star = 0; star < goal; star++)
        {
            var hollow = Put("Hollow", new SpriteRenderer(CloudSky.Hollow), CloudSky.StarPlace(star, goal)).Object;
            hollow.MoveYTo(hollow.Position.Y, 0.6f).Eased(Ease.OutBack).After(star * 0.06f);
            hollow.Position += new Vector3(0, 4, 0);
            hollows.Add(hollow);
        }
    }
}
