/*
 * Puts a child's picture into a round button, which Put builds before it attaches this component
 * to the button's object. Photos and avatars alike end in the private Show, which swaps the sprite
 * and lets it bounce. No flag says whether a child has a picture: IsEmpty compares the sprite with
 * Nobody, and the cue relies on that.
 */
namespace Corvanta.Accounts;

/// <summary>A round frame on a thread, 410 pixels wide, that holds a child's avatar and is the button to change it.</summary>
public sealed class AvatarFrame : Component
{
    const float Radius = 204;

    readonly Image picture;

    AvatarFrame(Button button)
    {
        Button = button;
        button.PutPicture("Thread", FormScenery.Thread, at: new(0, Radius - 20)).Object.SiblingIndex = 0;
        picture = button.Face!.PutPicture("Avatar", FormScenery.Nobody);
        var pencil = button.Face!.PutPicture("Pencil", FormScenery.Pencil, at: new(160, -140));
        // The pencil promises that the picture can be changed, so it comes and goes with
        // Interactable.
        button.Watch(() => button.Interactable, canChange => pencil.Enabled = canChange);
        button.Object.Need<Cue>().While(() => button.IsUsable && IsEmpty);
    }

    public Button Button { get; }

    public bool IsEmpty => picture.Sprite == FormScenery.Nobody;

    public static AvatarFrame Put(IPlaced page, Vector2 at)
    {
        var button = page.PutPictureButton("Picture", FormScenery.Frame, new(2 * Radius), at, CueRole.GrownUp, Radius);
        return button.Object.Add(new AvatarFrame(button));
    }

    /// <summary>Its photo if it has one, else its avatar.</summary>
    public void ShowChild(int index)
    {
        if (Household.Avatars.GetPhotoForChildIndex(index) is { } photo)
            Show(photo);
        else
            Show(Household.Avatars.GetSpriteIdForChildIndex(index));
    }

    public void Show(int avatarId) =>
        Show(ModuleRegistry.Instance.GetModule<IAvatarService>().GetSpriteForPicId(avatarId));

    public void Show(ChildPhoto photo)
    {
        // The picture receives only the photo's window, so the object holds on to the photo
        // itself.
        Object.Hold(photo);
        Show(photo.Window);
    }

    void Show(Sprite sprite)
    {
        picture.Sprite = sprite;
        picture.PunchScale(.14f, .6f, vibrato: 4).After(SlidingPage.Seconds / 2);
    }
}
