using static Corvanta.Games.Town.HandWash.WashSounds;

namespace Corvanta.Games.Town.HandWash;

// Once more without seeing the germs: the child remembers what there is to wash, and the lens tells how well it did.
public sealed partial class GameVodudAdar
{
    // A pose that is washed by heart is over after so long, clean or not.
    const float TimeToWashHands = 4;
    const float OneStarRating = 0.7f;
    const float ThreeStarRating = 0.9f;
    const int AllStars = 3;

    // None in a game that goes on with the song.
    int stars;

    Story WashByHeart()
    {
        // Nobody sees the germs of which the guide speaks.
        Guide.IsHeldBack = true;
        // That only one washing is left sounds as if it were over at once.
        Guide.Note(Moment.Right);
        yield return Wait.For(Rinse());
        var left = TakeUpTicks();
        var washed = Enumerable
            .Range(0, WashPose.All.Count)
            .Except(left)
            .Sum(number => int.Parse(Recall(DeedOf(number))));
        tapped = -1;
        yield return Say(Dialogue_Gale_TapAPicture);
        while (left.Count > 0)
        {
            yield return Wait.For(ChooseNext(left));
            var number = left.Contains(tapped) ? tapped : left[0];
            left.Remove(number);
            // Who taps the next one meanwhile has chosen it.
            tapped = -1;
            var hand = PutHand(WashPose.All[number], isSecret: true);
            Say(WashPose.All[number].Name);
            yield return scrub.Come(WashPose.All[number]);
            yield return Wait.For(Rub(hand, isSecret: true));
            washed += hand.WashedByChild;
            Tick(number, hand.WashedByChild);
            if (left.Count == 0)
                Right();
            yield return Wait.All(hand.Go(), scrub.Go());
        }
        var rating = washed / (float)WashPose.All.Sum(pose => pose.Germs.Count());
        stars =
            rating < OneStarRating ? 1
            : rating < ThreeStarRating ? 2
            : AllStars;
        yield return Say(Dialogue_Vizi_Complete);
        yield return Wait.For(LookAgain(AllStars - stars));
        yield return Wait.For(ShowStars(hasWashed: washed > 0));
    }

    // In any order.
    Story ChooseNext(List<int> left)
    {
        foreach (var (number, medal) in medals.Index())
            medal.Role = left.Contains(number) ? CueRole.Wanted : CueRole.Toy;
        var waiting = StartRoutine(CallNow());
        // They may as well come one after the other.
        yield return Wait.Any(Wait.Until(() => left.Contains(tapped)), Wait.Seconds(Patience.LongestSilence));
        waiting.Stop();
        medals.ForEach(medal => medal.Role = CueRole.Toy);

        Story CallNow()
        {
            yield return Wait.Seconds(Patience.LongestSilence / 2);
            foreach (var number in left)
                yield return medals[number].PunchScale(0.25f, 0.5f, vibrato: 3);
        }
    }

    // The water runs over everything, and bubbles rise.
    Story Rinse()
    {
        Run(isOn: true);
        for (var bubble = 0; bubble < 9; bubble++)
        {
            Put("Bubble", new SoapBubble(), new Vector2(Chance.Range(-4.5f, 4.5f), -3));
            yield return Wait.Seconds(0.2f);
        }
        Run(isOn: false);
    }

    // Caught under the lens, the last ones jump by themselves.
    Story LookAgain(int germsLeft)
    {
        var hand = PutHand(WashPose.All[0], isSecret: true);
        foreach (var germ in hand.Germs.Skip(germsLeft))
            germ.Rub();
        yield return Wait.Seconds(0.5f);
        var lens = Put("Lens", new Lens(hand) { Draggable = false }, new Vector2(3.4f, 7));
        SFX_Scanning.Play();
        foreach (var germ in hand.Germs)
            yield return lens.MoveTo(germ.Place, 0.7f).Eased(Ease.InOutSine);
        foreach (var germ in hand.Germs.Where(germ => germ.IsSeen))
        {
            vizi.Play("surprise");
            yield return Wait.Seconds(0.5f);
            germ.Rub();
        }
        lens.MoveBy(new Vector2(0, 9), 0.6f).Eased(Ease.InBack).Then(lens.Object.Destroy);
        yield return Wait.Seconds(germsLeft > 0 ? 1.4f : 0.4f);
        hand.Go();
    }

    Story ShowStars(bool hasWashed)
    {
        var panel = new StageObject("Stars");
        for (var place = 0; place < AllStars; place++)
            panel.Put("Place", new SpriteRenderer(Washroom.NoStar) { Order = Washroom.InFront }, StarPlace(place));
        foreach (var (place, sound) in new[] { SFX_Star1, SFX_Star2, SFX_Star3 }.Take(stars).Index())
        {
            sound.Play();
            var star = panel.Put(
                "Star",
                new SpriteRenderer(Washroom.Star) { Order = Washroom.InFront + 1 },
                StarPlace(place)
            );
            star.Object.LocalScale = new Vector3(0.1f);
            star.TurnBy(-360, 0.6f);
            star.ScaleTo(1, 0.6f).Eased(Ease.OutBack);
            Particles.Burst(ParticleKind.Stars, StarPlace(place));
            yield return Wait.Seconds(0.5f);
        }
        gale.Play("cheer");
        if (hasWashed)
            yield return Say(
                stars switch
                {
                    1 => Dialogue_Pellix_Star1,
                    2 => Dialogue_Pellix_Star2,
                    _ => Dialogue_Pellix_Star3,
                }
            );
        yield return Wait.Seconds(1);
        yield return panel.MoveYTo(9, 0.5f).Eased(Ease.InBack);
        panel.Destroy();

        static Vector2 StarPlace(int place) => new(2.6f * (place - 1), place == 1 ? 1 : 0.6f);
    }
}
