namespace Corvanta.Accounts;

/// <summary>Where Pellix greets a family that is not logged in. All its pages stand on one canvas, back to front.</summary>
[Scene(SignupLoginStateController.SceneName)]
[NeedsStartedGame]
public sealed class SignupLoginScene : Storyboard
{
    protected override IEnumerable<Asset> Needs =>
        [
            WelcomeScenery.Sheet,
            AccentScenery.Sheet,
            StudyScenery.Sheet,
            Pellix.Front,
            SignupLoginAudioManager.Table,
            .. UseAvatarView.Needs,
            .. DawnChorus.Sounds,
            Volunteers.Sound,
        ];

    protected override void Cast()
    {
        var canvas = Put("Pages", new Canvas { Camera = Camera.Main });
        var welcome = SignupOrLoginView.Put(canvas);
        var login = SlidingPage.Put(canvas, "Login", SlidingPage.Above);
        var wizard = SignupView.Put(canvas, welcome);
        var avatars = UseAvatarView.Put(canvas);
        LoginView.Fill(login, wizard, welcome);

        Put("Sounds", new SignupLoginAudioManager());
        Put("Guidance", new SignupFueManager(wizard));
        Put("Registration", new RegistrationViewManager(wizard, avatars));
    }
}
