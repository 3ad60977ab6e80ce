using Sounds = Corvanta.Games.Party.GenieInTheLampGame.GenieInTheLampAudioDB;

namespace Corvanta.Games.Party.GenieInTheLampGame;

/// <summary>A crab blows words as bubbles, and pops the one that he was looking for. In the end he is in one himself.</summary>
[Scene("Crab Bubbles"), NeedsLesson]
public sealed class CrabBubbles() : Bringing("Underwater", Colour.Rose)
{
    const int BubblesAtTheEnd = 10;
    const int HiccupsAtFirst = 2;
    const float CrabSize = 1.15f;
    const float SizeInBubble = 0.7f;

    // A picture is as high as it is wide, and his plate is not.
    const float PictureOnPlate = 0.72f;

    static readonly Sounds[] reminders =
    [
        Sounds.Dialogue_GenieNoDrag1,
        Sounds.Dialogue_GenieNoDrag2,
        Sounds.Dialogue_GenieNoDrag3,
    ];

    Host crab = null!;
    Emblem wish = null!;

    protected override IEnumerable<Asset> Needs => [Seabed.Sheet, Emblem.Sheet, CrabPuppet.Front];

    private protected override Host Host => crab;

    private protected override Emblem Wish => wish;

    private protected override (Sprite, Sprite) Paper => (Seabed.Bubble, Seabed.Glow);

    private protected override float RoomOnPaper => 1.9f;

    private protected override Vector2 Origin => crab.Object.Position.AsVector2() + Seabed.Mouth;

    private protected override Answer Wrap(Item item, Emblem emblem) => new FloatingAnswer(item, emblem, Paper);

    protected override void Cast()
    {
        Put("Water", new SpriteRenderer(Seabed.Water), Seabed.Corner).With(Sparkling(Sounds.SFX_Pop));
        foreach (var (weed, place) in Seabed.Weeds)
            PlantWeed(weed, place);
        wish = new Emblem(Colours, 1.6f, order: 2);
        crab = Put(
                "Crab",
                new Host(CrabPuppet.Front, "Pinch", Seabed.Claws)
                {
                    Badge = wish,
                    Lap = Seabed.Lap,
                    Reaches = true,
                },
                Seabed.Wings
            )
            .Sized(CrabSize);
        crab.Touched += Remind;
    }

    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        if (Done is not [])
            crab.Object.Position = new Vector3(Seabed.Crab, 0);
    }

    protected override Story Play()
    {
        Sounds.SFX_CalmMusic.Play();
        Sounds.SFX_Ambience.Play();
        yield return Enter();

        if (Done is [])
            using (InputController.Disabled)
                yield return Wait.For(Arrive());
        yield return Wait.For(AskForAll());

        yield return Wait.For(BlowManyBubbles());
        Finish(isStageEmpty: true);
    }

    Story Arrive()
    {
        Sounds.SFX_Walking.Play();
        crab.Play("scuttle");
        yield return crab.Object.MoveTo(Seabed.Crab, 1.9f).Eased(Ease.OutSine);
        Sounds.SFX_Walking.Stop();
        crab.Play("idle");
        Sounds.SFX_Jump.Play();
        yield return crab.Play("joy");
        Sounds.SFX_CrabLand.Play();
        yield return Say(Sounds.Dialogue_GenieIntro);
    }

    private protected override Story Demand(Question question, bool isFirst)
    {
        var places = Seabed.Places(Answers.Count);
        foreach (var (i, answer) in Answers.Index())
        {
            Sounds.SFX_BubbleBlow.Play();
            crab.Play("blow");
            yield return Wait.Seconds(0.4f);
            answer.ScaleTo(1, 0.8f).Eased(Ease.OutQuad);
            answer.Settle(places[i], 0.6f, 1);
            yield return Wait.Seconds(0.2f);
        }
        yield return Wait.Seconds(0.6f);

        wish.Sized(Lesson.GuiseOfWish == Guise.Picture ? PictureOnPlate : 1);
        wish.Show(question.Wanted, Lesson.GuiseOfWish, Lesson.IsColourCoded);
        yield return isFirst ? Say(Sounds.Dialogue_DemandAudio, insteadOf: Moment.Task) : Guide.Say(Moment.Task);
        yield return wish.Read();
    }

    private protected override Story Receive(Answer answer, int number)
    {
        Sounds.SFX_LockIn.Play();
        yield return crab.Play("hold");
        yield return answer.Read();

        crab.Play("poke");
        yield return Wait.Seconds(0.35f);
        Sounds.SFX_Pop.Play();
        Particles.Burst(ParticleKind.Splash, answer.Object.Position.AsVector2());
        answer.Unwrap();
        Sounds.SFX_Float.Play();
        answer.Object.MoveXTo(answer.Object.Position.X + 0.7f, 0.5f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        answer.Object.MoveYTo(7, 2).Eased(Ease.InSine);
        yield return Wait.Seconds(0.5f);

        Sounds.SFX_Correct.Play();
        Sounds.SFX_CorrectAnswerWhistle.Play();
        Sounds.SFX_GenieHappy.Play();
        Sounds.SFX_CrabJump.Play();
        yield return crab.Play("joy");
        Sounds.SFX_CrabLand.Play();
        wish.Clear();
        yield return Wait.All(Guide.Say(Moment.Right), StartRoutine(PopOthers(answer)));
    }

    // So much air gives him the hiccups, and they get worse. Whoever likes can pop what comes out.
    private protected override Story TakeBreak(int number)
    {
        List<Bubble> bubbles = [];
        if (number == 0)
            yield return Say(Sounds.Dialogue_Hiccups);
        for (var hiccup = 0; hiccup < HiccupsAtFirst + number; hiccup++)
        {
            Sounds.SFX_Hiccup.Play();
            crab.Play("hiccup");
            crab.JumpTo(Seabed.Crab, 0.5f * (number + 1), 0.45f);
            bubbles.Add(Put("Bubble", new Bubble(Done[hiccup % Done.Count].Wanted), Origin));
            bubbles[^1].Float(column: (hiccup % 2 == 0 ? -1 : 1) * Chance.Range(1.6f, 5.6f));
            yield return Wait.Seconds(0.8f);
        }
        yield return Wait.Until(() => bubbles.TrueForAll(each => each.IsBurst));
    }

    private protected override Beat Wonder(Answer answer)
    {
        crab.Play("puzzled");
        Sounds.SFX_Wrong.Play();
        answer.Wobble();
        return Regret();
    }

    Story PopOthers(Answer found)
    {
        foreach (var other in Answers.Where(answer => answer != found && answer.Object.IsOn))
        {
            Sounds.SFX_Pop.Play();
            Particles.Burst(ParticleKind.Splash, other.Object.Position.AsVector2());
            other.Object.IsOn = false;
            yield return Wait.Seconds(0.25f);
        }
    }

    // All that he was given comes back in bubbles. They wait around him for whoever likes to pop them.
    Story BlowManyBubbles()
    {
        Sounds.SFX_CalmMusic.FadeOut(1);
        Sounds.SFX_Ending.Play();
        List<Bubble> bubbles = [];
        List<StandardCurriculumData> found = [.. Lesson.Wanted];
        for (var i = 0; i < BubblesAtTheEnd; i++)
        {
            if (i % 3 == 0)
            {
                Sounds.SFX_Inflate.Play();
                crab.Play("blow");
            }
            var bubble = Put("Bubble", new Bubble(found[i % found.Count]), Origin);
            bubble.Hover(Seabed.AtTheEnd(i));
            bubbles.Add(bubble);
            yield return Wait.Seconds(0.28f);
        }
        yield return Wait.For(FloatAway(bubbles));
    }

    // Too much breath: the last bubble takes him along, until the child pops it.
    Story FloatAway(List<Bubble> bubbles)
    {
        const float rising = 4.2f;
        Sounds.SFX_Inflate.Play();
        yield return crab.Play("blow");
        crab.Floats = true;
        var bubble = Put("His bubble", new Bubble(), Seabed.Crab + Seabed.AroundHim);
        bubble.Object.LocalScale = default;
        crab.ScaleTo(SizeInBubble, 0.6f).Eased(Ease.OutBack);
        yield return bubble.ScaleTo(2, 0.6f).Eased(Ease.OutBack);
        crab.Play("puzzled");
        Sounds.SFX_Float.Play();
        crab.TurnTo(8, 1.1f).Eased(Ease.InOutSine).ThereAndBack().Times(4);
        bubble.MoveBy(new Vector2(0, 4.3f), rising).Eased(Ease.InOutSine);
        var flight = crab.MoveBy(new Vector2(0, 4.3f), rising).Eased(Ease.InOutSine);
        crab.Touched += bubble.Burst;
        var end = Encore.IsOver([crab, bubble, .. bubbles]);
        yield return Wait.Any(Wait.Until(() => bubble.IsBurst), end);
        bubble.Burst();

        flight.Kill();
        Sounds.SFX_Jump.Play();
        yield return crab.MoveBy(new Vector2(0, 0.3f), 0.18f).Eased(Ease.OutQuad);
        crab.TurnTo(0, 0.3f);
        crab.ScaleTo(CrabSize, 0.4f);
        yield return crab.MoveTo(Seabed.Crab, 0.4f).Eased(Ease.InQuad);
        crab.Floats = false;
        Sounds.SFX_CrabLand.Play();
        Particles.Burst(ParticleKind.Dust with { Burst = 20, Area = new Vector2(4, 0.1f) }, Seabed.Crab);
        yield return crab.PunchScale(new Vector2(0.12f, -0.22f), 0.5f, vibrato: 5);
        crab.Play("joy");
        yield return Wait.Any(Wait.Until(() => bubbles.TrueForAll(each => each.IsBurst)), end);
        bubbles.ForEach(each => each.Burst());
        yield return crab.Play("joy");
    }

    void Remind()
    {
        if (Answers.Count > 0 && !IsSaying)
            Tell(Remembering());
    }

    // His sentence ends with the word. Whoever goes on asking him needs no more than that.
    Story Remembering()
    {
        if (MissesNow == 0)
            yield return Say(reminders[Chance.Range(0, reminders.Length)], insteadOf: Moment.Task);
        yield return wish.Read();
        yield return Shimmer();
    }

    void PlantWeed(Sprite weed, Vector2 place)
    {
        var spring = new Springy();
        Put("Weed", new SpriteRenderer(weed), place)
            .With(spring)
            .With(new Tappable { Tapped = { () => spring.Nudge(), () => Sounds.SFX_Wiggle.Play() } });
    }
}
