namespace Corvanta.Accounts.Tests;

/// <summary>A parent at the first screen, who finds things by their words and works them by real input.</summary>
sealed class Visit : IDisposable
{
    public const string Address = "hanna@example.org";

    public Visit(Action<GameRehearsal>? before = null, GameRehearsal? game = null)
    {
        Game = game ?? new();
        Wire = Wire.Lay();
        before?.Invoke(Game);
        Game.PlayToFirstScreen();
        Hand = new Finger(Show);
        Show.Play(2);
    }

    public GameRehearsal Game { get; }
    public Wire Wire { get; }
    public Finger Hand { get; }

    /// <summary>As the parent has written it down.</summary>
    public string Password { get; private init; } = "";
    public Rehearsal Show => Game.Show;

    public static IUserDataService Family => ModuleRegistry.Instance.GetModule<IUserDataService>();

    /// <summary>With an account for <see cref="Address"/>, from which the parent has logged out.</summary>
    public static Visit OfKnownParent()
    {
        var password = "";
        return new(game =>
        {
            game.Start();
            var profiles = ModuleRegistry.Instance.GetModule<IProfileManager>();
            game.Show.Finish(profiles.RegisterParent("Hanna", Address, 30, "us", "Tom", 3, 1));
            password = Family.UserData.Password;
            Family.OnLogout();
        })
        {
            Password = password,
        };
    }

    /// <summary>The one in front, if several have that name.</summary>
    public static Control Named(string name) => Find.All<Control>().Last(control => control.Object.Name == name);

    public static string MessageAt(string field) => Named(field).Object.Need<FormField>().Message;

    public static bool Reads(string words) => Find.All<TextRenderer>().Exists(text => text.Text.Contains(words));

    public static string PasswordInLetter() =>
        File.ReadLines(Directory.GetFiles(Path.Combine(Folders.BackEnd, "Outbox"), "*-password-*").Single())
            .Single(line => line.StartsWith("Password: "))["Password: ".Length..];

    /// <summary>Waits until it can be used and has come to rest, clicks it, and waits for what that sets moving.</summary>
    public void Click(string name)
    {
        Await(name);
        Hand.Tap(Named(name));
        Show.Play(.7f);
    }

    public void Await(string name)
    {
        if (Show.PlayUntil(() => Find.All<Control>().Exists(each => each.Object.Name == name && each.IsUsable)) > 0)
            Show.Play(.7f);
    }

    public void Fill(string field, string text)
    {
        Click(field);
        Hand.Strike(Key.A, KeyModifiers.Control);
        Hand.Strike(Key.Backspace);
        Hand.Type(text);
    }

    public void Strike(params Key[] keys)
    {
        foreach (var key in keys)
        {
            Hand.Strike(key);
            Show.Play(.7f);
        }
    }

    public void TabTo(string name)
    {
        Await(name);
        for (var tabs = 0; tabs < 20 && Control.Focused?.Object.Name != name; tabs++)
            Hand.Strike(Key.Tab);
        Assert.Equal(name, Control.Focused?.Object.Name);
    }

    /// <summary>From the first screen to a form that lacks nothing but a click on its button.</summary>
    public void FillSignUp(string age = "4 years", string email = Address)
    {
        Click("Sign up");
        Click("British");
        Click("Picture");
        Click("Fox");
        Fill("Child's name", "Mila");
        Click("Age");
        Hand.Tap(Find.All<TextRenderer>().Last(text => text.Text == age));
        Show.Play(.7f);
        Hand.Type("Hanna Berg");
        Fill("E-mail", email);
    }

    public void LogIn(string password)
    {
        Fill("E-mail", Address);
        Fill("Password", password);
        Click("Log in");
    }

    public void Dispose() => Game.Dispose();
}
