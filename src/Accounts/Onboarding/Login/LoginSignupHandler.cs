namespace Corvanta.Accounts;

/// <summary>
/// What the classic back end knows as the login canvas. It leads to the first screen that everybody has; beside it stands
/// what only the older form asked.
/// </summary>
public sealed class LoginSignupHandler : Component
{
    [BuiltIn("CanvasLoginScreen")]
    public static Template Template { get; } = new("CanvasLoginScreen", made => made.Add(new LoginSignupHandler()));

    /// <summary>Mends a slip of the finger in what stands behind the @.</summary>
    public static string DomainCorrectionInEmailEntered(string domain) => GameConstantsTrainer.CorrectDomain(domain);

    protected override void OnFirstFrame()
    {
        MainFlow.SwitchTo(new SignupLoginState(), new SignupLoginStateController());
        Object.Destroy();
    }
}
