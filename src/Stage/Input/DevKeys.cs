namespace Corvanta.Stage;

/// <summary>Developers' short cuts. A child may drum on the keyboard: they are dead unless switched on.</summary>
public static class DevKeys
{
    public static bool Enabled
    {
        get => Theatre.Keep<Switch>().IsOn;
        set => Theatre.Keep<Switch>().IsOn = value;
    }

    public static bool WasPressed(Key key) => Enabled && Input.Desk.Keyboard.Pressed.Contains(key);

    public static bool WasReleased(Key key) => Enabled && Input.Desk.Keyboard.Released.Contains(key);

    public static bool IsHeld(Key key) => Enabled && Input.Desk.Keyboard.Held.Contains(key);

    sealed class Switch
    {
        public bool IsOn { get; set; }
    }
}
