using static Corvanta.Games.Town.HandWash.WashSounds;

namespace Corvanta.Games.Town.HandWash;

// First with the germs in sight, and then by heart.
public sealed partial class GameVodudAdar
{
    // A pose that is washed by heart is over after so long, clean or not.
    const float TimeToWashHands = 8;
    const float OneStarRating = 0.7f;
    const float ThreeStarRating = 0.9f;

    int germs;
    int washed;

    Story WashGermsOff()
    {
        Guide.IsHeldBack = true;
        yield return Wait.For(Put("Comic", new Comic(Chance.Range(0, Comic.Count))).Tell());
        var first = PutHand(WashPose.All[0], isSecret: false);
        yield return Wait.For(LookClosely(first));
        Guide.IsHeldBack = false;
        foreach (var (number, pose) in WashPose.All.Index())
        {
            var hand = number == 0 ? first : PutHand(pose, isSecret: false);
            yield return scrub.Come(pose);
            foreach (var germ in hand.Germs.Where(germ => !germ.IsSeen))
                germ.Appear();
            var chat = StartRoutine(Chat(pose.Words));
            yield return Wait.For(Rub(hand, isSecret: false));
            SFX_ScrubSparkles.Play();
            Particles.Burst(
                ParticleKind.Sparkles with
                {
                    Burst = 10,
                    Rate = 20,
                    Area = new(3, 3),
                },
                hand.Object.Position.AsVector2() + new Vector2(0, 1.6f)
            );
            Tick(number);
            vizi.Play("cheer");
            yield return Wait.Seconds(1);
            yield return Wait.While(() => chat.IsRunning);
            yield return Wait.All(hand.Go(), scrub.Go());
            UpdateFueStatus();
        }
        Guide.IsHeldBack = true;
        SFX_StarSparkles.Play();
        gale.Play("cheer");
        yield return Wait.For(
            Chat(Dialogue_Pellix_BeatCorona, Dialogue_Vizi_Easy, Dialogue_Pellix_OhYeah, Dialogue_Vizi_YesWeCan)
        );
    }

    StillHand PutHand(WashPose pose, bool isSecret)
    {
        var hand = Put("Hand", new StillHand(pose, scrub, isSecret), Washroom.Wrist);
        hand.Come();
        return hand;
    }

    // Pellix wants to eat. What is on his hands?
    Story LookClosely(StillHand hand)
    {
        var pellix = Put("Pellix", new Actor(Pellix.Front) { Order = Washroom.Friends }, Screen.Spot(1310, 1170))
            .Sized(1.25f);
        pellix.SpeaksAs("Pellix");
        SFX_PellixFUEPopUp.Play();
        pellix.Play("pop");
        yield return Wait.For(Chat(Dialogue_PellixFUE_VodudAdar, Dialogue_Vizi_LookClean));
        var lens = Put("Lens", new Lens(hand), new Vector2(3.4f, 7));
        lens.MoveTo(new Vector2(3.4f, 1.6f), 0.7f).Eased(Ease.OutBack);
        Say(Dialogue_Pellix_VirusVision);
        yield return Offer(Wait.Until(() => lens.Next == null), () => Hand.Drag(lens, lens.Next?.Place ?? default));
        InteractableObject.ResetCurrentObject();
        lens.Draggable = false;
        vizi.Play("surprise");
        yield return Wait.For(Chat(Dialogue_Vizi_Ew, Dialogue_Pellix_Virus));
        lens.MoveBy(new Vector2(0, 8), 0.6f).Eased(Ease.InBack).Then(lens.Object.Destroy);
        pellix.Play("tidy");
        yield return Say(Dialogue_Pellix_Stop);
        pellix.Play("surprise");
        yield return Wait.Seconds(0.8f);
        SFX_PellixFUEPopDown.Play();
        pellix.Play("drop");
        pellix.Object.DestroyAfter(1);
        Run(isOn: true);
        yield return Say(Dialogue_Pellix_Wash);
        Run(isOn: false);
    }

    Story Rub(StillHand hand, bool isSecret)
    {
        scrub.Draggable = true;
        scrub.Way = () => hand.WayToRub;
        yield return Offer(
            Wait.Until(() => hand.IsClean || isSecret && hand.SecondsSinceBegin > TimeToWashHands),
            () => scrub.PunchTurn(9, 1, vibrato: 5),
            () => Hand.Trace(scrub, [scrub.Place, .. hand.Left], move: HandMoves.Drag)
        );
        (scrub.Way, scrub.Draggable) = (null, false);
        InteractableObject.ResetCurrentObject();
        SFX_ScrubComplete.Play();
    }

    Story WashBlindly()
    {
        Guide.IsHeldBack = true;
        yield return Wait.For(Rinse());
        foreach (var medal in medals)
            medal.Child("Tick")?.Destroy();
        foreach (var (number, pose) in WashPose.All.Index())
        {
            var hand = PutHand(pose, isSecret: true);
            Say(pose.Name);
            yield return scrub.Come(pose);
            yield return Wait.For(Rub(hand, isSecret: true));
            (germs, washed) = (germs + hand.Germs.Count, washed + hand.Washed);
            Tick(number);
            yield return Wait.Seconds(0.4f);
            yield return Wait.All(hand.Go(), scrub.Go());
        }
        yield return Say(Dialogue_Vizi_Complete);
        yield return Wait.For(ShowStars(washed / (float)germs));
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

    Story ShowStars(float rating)
    {
        var stars =
            rating < OneStarRating ? 1
            : rating < ThreeStarRating ? 2
            : 3;
        var panel = new StageObject("Stars");
        for (var place = 0; place < 3; place++)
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
