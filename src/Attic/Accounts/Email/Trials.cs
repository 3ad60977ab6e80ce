namespace Corvanta.Zadarid.EmailValidaion;

/// <summary>For developers: put into any scene, it logs whether an address's domain exists.</summary>
public sealed class Test(string email) : Component
{
    public static Task<int> VerifyEmail(string email) => EmailValidator.Usual.ValidateEmail(email);

    public static Task<bool> VerifyEmail1(string email) =>
        new EmailValidationDNSResolution(IHostLookUp.Current).IsValidEmail(email);

    protected override void OnFirstFrame() => Tell().Forget(this);

    async Task Tell() => Log.Info(await VerifyEmail1(email) ? "valid email" : "not valid email");
}

/// <summary>For developers: put into any scene, it logs each step of a ping to <see cref="GameSettings.PingHost"/>.</summary>
public sealed class Test2 : Component
{
    protected override void OnFirstFrame() => StartRoutine(Ping());

    static Story Ping()
    {
        Log.Info("11111111111111111111111");
        var ping = IHostLookUp.Current.Ping(GameSettings.Current.PingHost);
        Log.Info("2222222222222222");
        while (!ping.IsCompleted)
        {
            Log.Info("22222222111111122222222");
            yield return Wait.Frame;
        }
        Log.Info($"3333333333333333333  :: {ping.Result}");
        Log.Info(ping.Result < 0 ? "Ping to failed." : $"Ping to  successful. Response time: {ping.Result} ms");
    }
}
