using static Corvanta.Origin.VedudRedo.Challenge.TYPE;
using static Corvanta.Origin.VedudRedo.VedudRedoSFX;

namespace Corvanta.Origin.VedudRedo;

/// <summary>Shows what is asked. Touched, it asks again.</summary>
sealed class Board : InteractableObject
{
    const float PictureSize = 2.5f;
    const float Away = 9;

    static readonly Vector2 room = new(3.4f, 2.3f);

    readonly Springy spring = new();
    readonly SpriteRenderer paper = new(Tower.Board) { Order = Tower.Front };
    StageObject? shown;
    Tween? growing;

    public Action? Tapped { get; set; }

    /// <param name="place">It slides there from the side that is nearer.</param>
    public Beat SetChallenge(Challenge challenge, Vector2 place)
    {
        shown?.Destroy();
        shown = new StageObject("Shown", Object);
        paper.Sprite = challenge.ChallengeType is Rhyme or Picture_Description or QUESTION ? Tower.Book : Tower.Board;
        Fill(shown, challenge);
        Object.LocalPosition = new Vector3(place.X + Math.Sign(place.X) * Away, place.Y, 0);
        BoardIn.Play();
        return Object.MoveTo(place, 0.8f, local: true).Eased(Ease.OutBack);
    }

    public Beat MoveUp()
    {
        BoardOut.Play();
        return Object
            .MoveXTo(Object.LocalPosition.X + Math.Sign(Object.LocalPosition.X) * Away, 0.7f, local: true)
            .Eased(Ease.InBack);
    }

    /// <summary>Somebody speaks of it.</summary>
    public void OnChallengePlaying() => Grow(1.12f);

    public void OnChallegeStopPlaying() => Grow(1);

    public void Jiggle() => Object.ShakeTurn(10, 0.8f);

    protected override void OnCreated()
    {
        base.OnCreated();
        Draggable = false;
        Object.LocalPosition = new Vector3(2 * Away, 0, 0);
        Object.Put("Paper", paper);
        Object.Add(new BoxCollider { Size = new(4.2f, 3) });
        Object.Add(spring);
    }

    protected override void OnStartPointerDown()
    {
        VedudRedoSFX.Tap.Play();
        spring.Nudge(40);
        Tapped?.Invoke();
    }

    static void Fill(StageObject shown, Challenge challenge)
    {
        var picture = challenge.ChallengeType switch
        {
            IMAGE_EASY or IMAGE_HARD => challenge.Word!.Item.Image,
            Rhyme or Picture_Description => challenge.Picture,
            QUESTION => Tower.Wonder,
            REPEAT_AFTER_ME => Tower.Echo,
            _ => null,
        };
        if (picture != null)
            shown.PutPrint(
                picture,
                challenge.ChallengeType == Picture_Description ? 3.4f : PictureSize,
                Tower.Front + 1
            );
        else
            shown.Put(
                "Text",
                new TextRenderer(challenge.Text, 1.3f)
                {
                    Order = Tower.Front + 1,
                    Colour = Colour.Ink,
                    Area = room,
                    AutoSize = (0.5f, 1.3f),
                }
            );
    }

    void Grow(float size)
    {
        growing?.Kill();
        growing = Object.ScaleTo(size, 0.2f);
    }
}
