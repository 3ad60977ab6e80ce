namespace Corvanta.Onboarding.Muc;

/// <summary>The closing page: the child's picture, and the password to be written down.</summary>
public sealed class LastMissionView : Component
{
    const float SecondsBeforeText = 5;

    readonly SlidingPage page;
    readonly AvatarFrame avatar;
    readonly Wellwishers birds;
    readonly TextRenderer password;
    readonly TextRenderer text;

    LastMissionView(SlidingPage page)
    {
        this.page = page;
        var words = SoundTable.Named(nameof(LastMissionView));
        var board = page.PutBoard(new(1274, 1080), Canvas.Spot(677, 636));
        board.PutLabel(words["heading"].Text, new(0, 424), size: 72);
        var envelope = board.PutPicture("Envelope", StudyScenery.Envelope, at: new(0, 90));
        envelope.PutLabel(words["password label"].Text, new(0, 92));
        password = envelope.PutLabel("", new(0, 4), size: 96);
        password.Spacing = .06f;
        board.PutText(words["password note"].Text, new(1100, 60), new(0, -235));
        board.PutPicture("Pencil", Sign.Pencil, at: new(-445, -235)).Colour = Colour.Teal;
        board.PutPicture("Key", Sign.Key, at: new(445, -235)).Colour = Colour.Teal;
        text = board.PutText(words["text"].Text, new(860, 130), new(70, -385));
        (text.Face, text.Object.IsOn) = (Typeface.Regular, false);
        // As it hangs in the corner of the child's first rooms.
        text.PutPicture("Family sign", Sign.Family, at: new(-500, 0)).Colour = Colour.Teal;
        avatar = AvatarFrame.Put(page, Canvas.Spot(1618, 308));
        avatar.Button.Interactable = false;
        birds = Wellwishers.Put(page);
    }

    public static LastMissionView Put(IPlaced room)
    {
        var page = SlidingPage.Put(room, "Closing", SlidingPage.Above);
        return page.Object.Add(new LastMissionView(page));
    }

    /// <summary>What Pellix says as it opens.</summary>
    public static SoundEntry Invitation => SoundTable.Named("LastMissionView._accentAudios")["AudioClip"];

    public void Open(float secondsToRead)
    {
        var modules = ModuleRegistry.Instance;
        var family = modules.GetModule<IUserDataService>().UserData;
        password.Text = family.Password;
        page.TransitIn().After(SlidingPage.Seconds / 2).Then(Celebrate);
        avatar.ShowChild(0);
        modules.GetModule<ISignupLoginAudioManager>().Speak(Invitation.Takes[0], family.User?.accent);
        birds.Gather(secondsToRead);
        CallAfter(nameof(TextIn), SecondsBeforeText);
    }

    public void TransitionOut() => page.TransitOut().Then(() => password.Text = "");

    [Operation]
    void TextIn() => text.PopUp();

    void Celebrate() => Particles.Burst(ParticleKind.Confetti, avatar.Object.Position.AsVector2());
}
