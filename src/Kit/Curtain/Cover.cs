using Corvanta.Look.Screens;

namespace Corvanta.Kit;

/// <summary>
/// Whatever hides the whole stage for a while. It moves at an even pace, with its sound, and takes the touches for
/// what cannot be seen. A subclass says only what it looks like.
/// </summary>
public abstract class Cover : SortingGroup
{
    const float GrowingSeconds = 0.3f;
    const float FriendsHeight = 300;

    readonly SoundClip closingSound;
    readonly SoundClip openingSound;
    readonly SoundSource sound = new() { Group = Mixer.Effects };
    HoppingFriends? friends;
    float speed;
    SoundClip? due;

    protected Cover(SoundClip closingSound, SoundClip openingSound)
    {
        (this.closingSound, this.openingSound) = (closingSound, openingSound);
        SortingLayer = Layer;
    }

    /// <summary>In front of all that scenes show.</summary>
    public static SortingLayer Layer { get; } = new("Curtain", 1000);

    /// <summary>So many scenes are open that have nothing to show. A closed cover stays until they are gone.</summary>
    public static ref int Intermissions => ref Theatre.Keep<State>().Of(0);

    /// <summary>From 0, when nothing of the stage shows, to 1, when nothing of the cover does.</summary>
    public float Opening { get; private set; } = 1;

    public bool IsClosed => Opening == 0;

    public override bool IsOnScreen => true;

    /// <summary>It was last told to close.</summary>
    protected bool IsClosing => speed < 0;

    /// <summary>It was last told to open.</summary>
    protected bool IsLeaving => speed > 0;

    /// <summary>So many seconds it has been closed, or had been when it began to leave.</summary>
    protected float Waited { get; private set; }

    /// <summary>The time by which it opens. It closes during a pause too.</summary>
    protected virtual float OpeningDelta => Clock.UnscaledDelta;

    /// <summary>Over when it is closed, or is told to open instead.</summary>
    public Beat Close(float seconds)
    {
        Move(-1, seconds, IsClosed ? null : closingSound);
        return Wait.Until(() => IsClosed || IsLeaving || IsDestroyed);
    }

    /// <summary>Over when it is gone, or is told to close instead. It waits for the end of all <see cref="Intermissions"/>.</summary>
    public Beat Open(float seconds)
    {
        Move(1, seconds, Opening == 1 ? null : openingSound);
        return Wait.Until(() => Opening == 1 || !IsLeaving || IsDestroyed);
    }

    /// <summary>Closed at once, without a sound.</summary>
    public void Shut()
    {
        (Opening, speed, due) = (0, 0, null);
        if (IsAttached)
            Arrange();
    }

    /// <summary>Puts its pieces where <see cref="Opening"/> wants them.</summary>
    protected abstract void Arrange();

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Hold(closingSound);
        Object.Hold(openingSound);
        Object.Add(sound);
        Object.Add(new Shield(this));
    }

    protected override void Update()
    {
        if (!(IsClosed && Intermissions > 0))
        {
            if (due != null)
                sound.Overlay(due);
            due = null;
            Opening = Math.Clamp(Opening + speed * (IsLeaving ? OpeningDelta : Clock.UnscaledDelta), 0, 1);
        }
        Waited =
            IsClosed ? Waited + Clock.UnscaledDelta
            : Opening < 1 ? Waited
            : 0;
        Arrange();
    }

    /// <summary>A picture that is placed in the screen's pixels, from the lower left.</summary>
    protected internal static SpriteRenderer Piece(StageObject parent, Sprite sprite)
    {
        var piece = parent.Put(sprite.Name, new SpriteRenderer(sprite));
        piece.Object.LocalScale = new Vector3(Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        return piece;
    }

    /// <summary>The child goes on waiting, and sees the same cover.</summary>
    protected void WaitOn(Cover before) => Waited = before.Waited;

    /// <summary>How much of something shows that comes after so many seconds: from 0 to 1, and a little beyond on the way.</summary>
    protected float Grown(float since)
    {
        var left = 1 - Math.Clamp((Waited - since) / GrowingSeconds, 0, 1);
        return 1 - left * left * (2.7f * left - 1.7f);
    }

    /// <summary>Whoever has waited so many seconds gets company: friends look over the lower edge of their parent.</summary>
    protected void ShowFriends(StageObject parent, float since)
    {
        friends?.Row.IsOn = Waited > since;
        if (Waited <= since)
            return;
        if (friends == null)
        {
            Object.Hold(CurtainParts.Sheet);
            friends = new HoppingFriends(new StageObject("Friends", parent));
        }
        friends.Row.LocalPosition = new Vector3(Screen.Width / 2f, FriendsHeight * (Grown(since) - 1) - 8, 0);
        friends.Play(Waited);
    }

    void Move(int way, float seconds, SoundClip? clip)
    {
        if (Math.Sign(speed) != way)
            due = clip;
        speed = way / Math.Max(seconds, Clock.UnscaledDelta);
    }

    sealed class State : Pigeonholes;

    sealed class Shield(Cover cover) : RayCaster
    {
        protected override void Cast(Vector2 at, List<Hit> hits)
        {
            if (cover.IsClosing || cover.Opening < 0.5f || (cover.Opening < 1 && Hides(at)))
                hits.Add(new Hit(Object));
        }

        bool Hides(Vector2 at) => Object.AllInChildren<Renderer>().Exists(picture => picture.Bounds.Contains(at));
    }
}
