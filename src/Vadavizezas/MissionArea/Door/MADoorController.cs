/*
 * Builds the door, opens and shuts it together with the camera, and plays the way out to the home
 * room. A tap on the DoorInteractable is only passed on through OnDoorTap; whoever listens calls
 * OpenDoor, CloseDoor or HandleTransitionToHomeRoom. That last story opens the door, lets a glow
 * grow over the area and hands over to WayHome, which calls Stay if the room will not load.
 * Meanwhile Update watches the leaf, to show or hide Robin, and the view, to turn the back sign
 * over. IsLeaving and cameraMove are what these paths share.
 */
using Corvanta.Dovodizudud.Hammock;
using Corvanta.Look;
using Corvanta.Look.Areas;
using Corvanta.Look.Cast;

namespace Corvanta.MissionArea;

/// <summary>The door back to the home room, which stands at the start of every area.</summary>
public sealed class MADoorController : Component
{
    // Behind the bots and the pieces, before all that merely lies about.
    const int Order = 5;
    const int GlowOrder = 100;
    const float GlowScale = 9;
    const float SignTurn = 0.25f;
    const float RobinsSize = 0.72f;

    // "In you come!" at the open door, "There you are!" to whoever does.
    static readonly string[] invitations = ["RobinGreet7", "RobinGreet5"];
    static readonly string[] greetings = ["RobinGreet6", "RobinGreet8"];
    static readonly SoundTable robin = SoundTable.Named("FrontDoorAudioDB");

    /// <summary>
    /// The sign's own picture, kept so that TurnOver can put it back when the door comes into view
    /// again.
    /// </summary>
    Sprite? homeRoomSprite;
    /// <summary>
    /// The sideways move under way. MoveCamera kills it before starting another, or two would pull
    /// the camera at once.
    /// </summary>
    Tween? cameraMove;
    int invited;

    /// <summary>The open door was tapped.</summary>
    public event Action? OnDoorTap;

    public static Template Template { get; } = new("Door Parent", Build, AreaFittings.Sheet, Robin.Front);

    public Animator Animator => Object.Need<Animator>();
    public DoorInteractable Interactable => Object.Need<DoorInteractable>();

    /// <summary>The back button's picture. While the door is out of view, it shows a door.</summary>
    public Image? BackSign { get; set; }

    /// <summary>The door is out of view.</summary>
    public bool IsDoorSprite { get; private set; }

    /// <summary>
    /// Set when the way home begins and cleared only by Stay. It keeps Robin from inviting in a
    /// child who is already leaving.
    /// </summary>
    public bool IsLeaving { get; private set; }

    /// <summary>Robin speaks to the child.</summary>
    public bool IsCalling => Object.Need<SoundSource>().IsPlaying;

    static Camera Camera => Camera.Main;

    SortingGroup Paper => Object.Child("Paper")!.Need<SortingGroup>();

    /// <summary>
    /// Inactive children are searched too, since Build switches Robin off.
    /// </summary>
    Actor Host => field ??= Object.GetInChildren<Actor>(includeInactive: true)!;

    StageObject Leaf => field ??= Object.Child(DoorMoves.Leaf)!;

    public void OpenDoor(HammockAudioHandler.Clips clip)
    {
        clip.Play();
        Animator.Play(DoorMoves.SlideDown);
        // The camera goes no further than half a view from the middle: with a view 18 wide and the
        // door at 30, it stops at 9.
        MoveCamera(Math.Clamp(Object.Position.X, -Camera.View.Width / 2, Camera.View.Width / 2), 1);
    }

    /// <summary>The camera goes back to the middle, from where all scrolling is measured.</summary>
    public void CloseDoor()
    {
        HammockAudioHandler.Clips.Door_Closes.Play();
        Animator.Play(DoorMoves.SlideUp);
        MoveCamera(0, 1);
    }

    public void CloseDoorAtStart()
    {
        Animator.Play(DoorMoves.SlideUpAtStart);
        Tween.Rest(this, 1.5f).Then(() => HammockAudioHandler.Clips.Door_Closes.Play());
    }

    public void Highlight() => Animator.Play(DoorMoves.Highlight);

    /// <summary>Folds its rays away; the door stays.</summary>
    public void FadeOut() => Animator.Play(DoorMoves.FadeOut);

    /// <summary>
    /// Input stays off from here on; WayHome turns it on again only if the child has to stay.
    /// </summary>
    public Story HandleTransitionToHomeRoom(WayHome wayHome)
    {
        IsLeaving = true;
        InputController.DisableInput();
        OpenDoor(HammockAudioHandler.Clips.Door_Open_SecondTap);
        var greeting = Say(greetings[RandomGenerator.Range(0, greetings.Length)]);
        // Replaces the clamped move that OpenDoor has just begun, so that the zoom below closes in
        // on the door itself.
        MoveCamera(Object.Position.X, 0.7f);
        yield return Wait.Seconds(0.25f);

        Particles.Burst(ParticleKind.Stars with { Burst = 24 }, Object.Position.AsVector2());
        var glow = Object.Put("Glow", new SpriteRenderer(AreaFittings.Glow) { Order = GlowOrder, IsLit = false });
        glow.Object.LocalScale = Vector3.Zero;
        // The light hides all but the door.
        Paper.Order = GlowOrder + 1;
        Host.Play("cheer");
        yield return glow.ScaleTo(GlowScale, 0.4f).Eased(Ease.InQuad);
        yield return Camera.ZoomTo(Camera.Size + 0.25f, 0.1f);
        Camera.ZoomTo(Camera.Size - 2, 0.7f).Eased(Ease.InOutSine);
        // The zoom runs on during this wait. A greeting longer than a second does not hold up the
        // leaving.
        yield return Wait.Any(greeting, Wait.Seconds(1));
        yield return Wait.For(wayHome.Go(staying: () => Stay(glow.Object)));
    }

    protected override void OnCreated() => Interactable.OnTap += () => OnDoorTap?.Invoke();

    protected override void OnFirstFrame()
    {
        // BackSign is given from outside and has to be there by the first frame, or there is no
        // picture to turn back to.
        homeRoomSprite = BackSign?.Sprite;
        if (MissionAreaManager.GetTransitionState() == TransitionStates.FromHomeRoom)
            CloseDoorAtStart();
    }

    protected override void Update()
    {
        Receive(Leaf.LocalPosition.Y < 0);
        // IsDoorSprite means out of view, so the two differ when the sign is already right: false
        // with the door in view needs no turn.
        if (IsDoorSprite != Camera.View.Contains(Object.Position.AsVector2()))
            return;
        IsDoorSprite = !IsDoorSprite;
        if (BackSign != null)
            TurnOver(BackSign);
    }

    Playback Say(string line) => Object.Need<SoundSource>().Play(robin[line]);

    static void Build(StageObject door)
    {
        var paper = new StageObject("Paper", door);
        paper.Add(new SortingGroup { Order = Order });
        paper.Put("Rays", new SpriteRenderer(AreaFittings.Rays)).Object.LocalScale = Vector3.Zero;
        paper.Put("Doorway", new SpriteRenderer(AreaFittings.Doorway));
        var opening = paper.Put("Opening", new SortingGroup { Clip = AreaFittings.Opening }).Object;
        var host = opening
            .Put("Robin", new Actor(Robin.Front) { HasShadow = false }, AreaFittings.Rug)
            .Sized(RobinsSize);
        opening.Put("Leaf", new SpriteRenderer(AreaFittings.Leaf));
        paper.Put("Step", new SpriteRenderer(AreaFittings.Step));
        door.Add(new BoxCollider(3, 4.7f) { Offset = new Vector2(0, -0.35f) });
        host.Voice = door.Add(new SoundSource());
        // Matches the shut leaf, so that the first opening counts as a change in Receive.
        host.Object.IsOn = false;
        door.Add(new Animator(DoorMoves.Chart));
        door.Add(new DoorInteractable());
        door.Add(new MADoorController());
    }

    // Nobody stands behind a shut door.
    void Receive(bool isOpen)
    {
        // Update calls this each frame; only a change goes on, so Robin waves once for each
        // opening.
        if (isOpen == Host.Object.IsOn)
            return;
        Host.Object.IsOn = isOpen;
        if (!isOpen)
            return;
        Host.Play("wave");
        if (Interactable.isDoorOpen && !IsLeaving)
            Say(invitations[invited++ % invitations.Length]);
    }

    void TurnOver(Image sign)
    {
        // A turn still running is dropped, and the new one starts from the width the sign has now.
        // The picture changes at the narrowest point.
        Tweens.Of(sign).Kill();
        sign.ScaleXTo(0.1f, SignTurn)
            .Then(() => sign.Sprite = IsDoorSprite ? AreaFittings.DoorSign : homeRoomSprite)
            .Then(sign.ScaleXTo(1, SignTurn));
    }

    void MoveCamera(float x, float seconds)
    {
        cameraMove?.Kill();
        cameraMove = Camera.MoveXTo(x, seconds).Eased(Ease.InOutSine);
    }

    void Stay(StageObject glow)
    {
        glow.Destroy();
        Paper.Order = Order;
        (IsLeaving, Camera.Size) = (false, Camera.UsualSize);
        Interactable.Shut();
    }
}
