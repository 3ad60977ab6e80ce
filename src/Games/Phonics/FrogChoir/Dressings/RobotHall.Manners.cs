/*
 * Replaces splashing and hopping with a lift, a belt and a picture box. Bring and Fetch raise the
 * game's platform to the height that HomeOf counts from, and Settle lowers it again once a robot
 * has left for its place. BringPicture loads the box while it is shut and opens it after the
 * bubble. End lets the row leave, gathers the sung voices once more and has them swap bodies
 * before the bow.
 */
using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// Robots neither swim nor hop: a lift brings them, and a belt takes them away.
sealed partial class RobotHall
{
    // The next robot stands ready.
    public override VariableSettings NewSettings =>
        new()
        {
            DelayBeforeDarkScreenFadesIn_IceBlockSlidesIn = 0,
            DelayBeforeIceBlockSlidesIn_IceblockSlidesIn = 0,
            DelayBeforeTransition_Transition = 0.5f,
        };

    /// <summary>
    /// The base method is not called, so the shore does not lap here; the wheels and the lever move
    /// instead.
    /// </summary>
    public override void Enliven(FrogChoirManager game, SpriteRenderer shore)
    {
        const int Count = 12;
        for (var i = 0; i < Count; i++)
        {
            // Centred on 960: the first wheel is at 960 - 5.5 * 173 = 8.5 and the last at 1911.5.
            // The 2f matters, as whole-number division would give 5 and push the row to the right.
            var place = Screen.Spot(960 + (i - (Count - 1) / 2f) * 173, 786);
            var wheel = game.Props.Put("Wheel", new SpriteRenderer(Wheels[i % 2]), place);
            game.Loosen(wheel, Sounds.Bounce, push: 250);
            wheel.Object.Add(new BeltWheel(game));
        }
        var lever = game.Props.Put("Lever", new SpriteRenderer(Levers[0]), Screen.Spot(1540, 1122));
        FrogChoirManager.OnTap(lever, Sounds.MechanicalShake, Pull);

        void Pull()
        {
            lever.Sprite = Levers[lever.Sprite == Levers[0] ? 1 : 0];
            game.Jolt();
        }
    }

    /// <summary>
    /// A block's position is its middle and Foot points 1.5 down from there, so taking it away sets
    /// the robot's feet on the lift.
    /// </summary>
    public override Vector2 HomeOf(FrogChoirManager game, IceBlock block) => LiftTop(game) - Places.Foot;

    public override Tween Bring(FrogChoirManager game, IceBlock block)
    {
        Sounds.LiftUp.Play();
        game.Platform.Sprite = Lift;
        block.Object.Position = new Vector3(Places.BelowLift - Places.Foot, 0);
        // Platform and block rise over the same second with the same easing, which keeps the robot
        // standing on the lift. Change one and the other must follow.
        game.Platform.MoveTo(LiftTop(game), 1).Eased(Ease.OutCubic);
        return block.MoveTo(block.Home, 1).Eased(Ease.OutCubic);
    }

    public override Beat Fetch(FrogChoirManager game, IceBlock block, Vector2 from)
    {
        Sounds.LiftUp.Play();
        game.Platform.Sprite = Lift;
        game.Platform.MoveTo(LiftTop(game), 0.7f).Eased(Ease.OutCubic);
        return base.Fetch(game, block, from);
    }

    public override Beat Return(FrogChoirManager game, IceBlock block)
    {
        // The robot is simply put back at its home; the base method would send it up from below a
        // second time.
        block.Object.Position = new Vector3(block.Home, 0);
        return Wait.Frame;
    }

    public override void Instruct() => Sounds.RoboInstruct.Play();

    public override Beat Cheer(Seal singer)
    {
        singer.Actor.Play("glad");
        return Wait.Frame;
    }

    public override Beat Settle(FrogChoirManager game)
    {
        Sounds.LiftDown.Play();
        game.Platform.MoveTo(Places.BelowLift, 1).Eased(Ease.InOutBack);
        // Only the base's half second is waited for, so the choir may answer while the lift is
        // still on its way down, which takes a second.
        return base.Settle(game);
    }

    /// <summary>
    /// Without growing words the base stays silent, so nothing is sung until the last robot is
    /// placed; then the separate sounds are. With growing words the base blends them every time.
    /// </summary>
    public override Story Answer(Choir choir) =>
        choir.HasGrowingWords || choir.Placed < choir.Blocks.Count ? base.Answer(choir) : choir.phonemeAwareness();

    public override Story Rejoice(Choir choir)
    {
        yield return Wait.Seconds(0.6f);
    }

    public override Story BringPicture(FrogChoirManager game)
    {
        var box = game.Presenter;
        game.Choir.Watch(box.Board);
        Sounds.LargeBoxUp.Play();
        // Must come before the shutter opens, or the child would see an empty box.
        box.Hold(game.Choir.Word.wordPicture);
        yield return box.SetState(SealState.SealPopIn);
        Sounds.BoxSparks.Play();
        yield return Wait.For(game.OpenBubble());
        Sounds.BoxSparks.Stop();
        yield return box.OpenShutter();
        Sounds.MechanicalShake.Play();
        yield return box.SetState(SealState.SealWave);
    }

    public override Story End(FrogChoirManager game)
    {
        // Runs alongside this story, so that the billboard can come down after SlideSeconds; the
        // row is not touched again until the transition has ended, further below.
        var leaving = game.StartRoutine(game.HandleTransition());
        yield return Wait.Seconds(FrogChoirManager.SlideSeconds);
        var board = game.Props.Put(
            "Billboard",
            new SpriteRenderer(Billboard) { Order = Depth.Beam },
            Screen.Spot(960, -200)
        );
        Sounds.BillBoardDown.Play();
        board.MoveTo(Screen.Spot(960, 190), 1).Eased(Ease.OutBack);
        yield return leaving;
        // The row is gathered with its parent at zero and only then shifted, by -1.3 * 12.5 =
        // -16.25, so sliding the parent back to 0 brings every block to its place.
        game.Choir.Object.Position = Vector3.Zero;
        game.Choir.Gather([.. game.Sung]);
        game.Choir.Object.Position = new Vector3(-1.3f * Places.Away, 0, 0);
        yield return game.Choir.MoveXTo(0, FrogChoirManager.SlideSeconds).Eased(Ease.OutCubic);
        // The first jump swaps the bodies, the second, with shift 0, gives each robot its own
        // again.
        for (var shift = 1; shift >= 0; shift--)
            yield return Wait.For(JumpApart(game.Choir.Blocks, shift));
        yield return Wait.For(game.TakeABow());
    }

    // They leave their feet behind, and come down so many places further on.
    static Story JumpApart(List<IceBlock> blocks, int shift)
    {
        Sounds.MechanicalShake.Play();
        blocks.ForEach(block => block.Seal.Actor.Play("apart"));
        yield return Wait.Seconds(0.66f);
        // With four blocks and a shift of 1, the last wears the look of (3 + 1) % 4 = 0, the
        // first. The soles are put on second because the whole look would cover them.
        foreach (var (i, block) in blocks.Index())
            block.Seal.Actor.Wear(blocks[(i + shift) % blocks.Count].Voice.Look).Wear(block.Voice.Look, on: "soles");
        yield return Wait.Seconds(1.2f);
    }

    static Vector2 LiftTop(FrogChoirManager game) =>
        Places.Lift + new Vector2(0, game.VariableSettings.PlatformYOffset);
}
