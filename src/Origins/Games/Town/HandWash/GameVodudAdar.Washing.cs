using static Corvanta.Games.Town.HandWash.WashSounds;

namespace Corvanta.Games.Town.HandWash;

// With the germs in sight.
public sealed partial class GameVodudAdar
{
    const int FirstOfBubbles = 1;

    Story WashGermsOff()
    {
        Guide.IsHeldBack = true;
        var left = TakeUpTicks();
        var hasBegun = left.Count < WashPose.All.Count;
        if (!hasBegun)
            yield return Wait.For(Put("Comic", new Comic(Chance.Range(0, Comic.Count))).Tell());
        var first = hasBegun ? null : PutHand(WashPose.All[0], isSecret: false);
        if (first != null)
            yield return Wait.For(LookClosely(first));
        Guide.IsHeldBack = false;
        // There is no lens for a child that has washed before.
        Guide.Note(Moment.First);
        Guide.Say(Moment.Task);
        foreach (var number in left)
        {
            var pose = WashPose.All[number];
            var hand = number == 0 && first != null ? first : PutHand(pose, isSecret: false);
            yield return scrub.Come(pose);
            foreach (var germ in hand.Germs.Where(germ => !germ.IsSeen))
                germ.Appear();
            var chat = StartRoutine(Chat(VodudAdarSong.IsPlaying() ? [] : pose.Words));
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
            Tick(number, hand.WashedByChild);
            if (number == left[^1])
                Right();
            vizi.Play("cheer");
            yield return Wait.Seconds(1);
            yield return chat;
            if (number == FirstOfBubbles)
                yield return Say(Dialogue_Gale_Bubbles);
            yield return Wait.All(hand.Go(), scrub.Go());
            UpdateFueStatus();
            if (number == PosesBeforeEscape - 1)
                yield return Wait.For(ChaseRunaway());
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
        Guide.IsHeldBack = false;
        Say(Dialogue_Pellix_VirusVision, insteadOf: Moment.First);
        yield return Offer(Wait.Until(() => lens.Next == null), () => Hand.Drag(lens, lens.Next?.Place ?? default));
        Guide.IsHeldBack = true;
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
            Wave,
            () => Hand.Trace(scrub, [scrub.Place, .. hand.Left], move: HandMoves.Drag)
        );
        (scrub.Way, scrub.Draggable) = (null, false);
        InteractableObject.ResetCurrentObject();
        SFX_ScrubComplete.Play();

        Tween Wave()
        {
            if (isSecret)
                Say(hand.Pose.Name);
            return scrub.PunchTurn(9, 1, vibrato: 5);
        }
    }
}
