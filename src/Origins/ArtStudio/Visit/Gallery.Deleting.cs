using Corvanta.Look.Widgets;

namespace Corvanta.ArtApp;

// Only a grown-up can throw a picture away, and is asked twice.
public sealed partial class Gallery
{
    const int DeletesPicture = 16;

    NoticeCard? question;

    bool IsAsking => question is { IsDestroyed: false } || Constants.GROWN_UP_VERIFICATION_STATE == DeletesPicture;

    [Operation]
    public void OnGrownUpPopupSubmit()
    {
        if (Constants.GROWN_UP_VERIFICATION_STATE != DeletesPicture)
            return;
        Constants.GROWN_UP_VERIFICATION_STATE = 0;
        if (near is { File: { } file })
            StartRoutine(AskAndDelete(file));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        EventMessagingBus.Register(this, nameof(OnGrownUpPopupSubmit), new GrownUpPopupSubmitEvent());
    }

    protected override void OnDestroyed()
    {
        EventMessagingBus.DeregisterAll(this);
        base.OnDestroyed();
    }

    static void DeleteArtWork() => ProfileHandlingBackendMethods.GrwonUpVerificationState(DeletesPicture);

    Story AskAndDelete(string file)
    {
        question = NoticeCard.Show("Throw this picture away?", "It cannot be brought back.", "Throw away", "Keep it");
        yield return question.Answer;
        if (question.IsConfirmed != true)
            yield break;
        Files.Delete(file);
        HangBack();
        Show(page);
    }
}
