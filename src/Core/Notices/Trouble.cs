/*
 * Holds the texts of the notice cards, one fixed value for each kind of trouble.
 * ParentNotices.Tell puts a value in its list unless an equal one is there, and Herald shows the
 * list in order, Title above Advice. Being a record, a trouble is compared by its two texts, so
 * two kinds with the same title and advice would count as one and the second would not be shown.
 */
namespace Corvanta.Core;

/// <summary>Something that the game has got over, in words for a parent.</summary>
public sealed record Trouble(string Title, string Advice)
{
    public static Trouble NoServer { get; } =
        new(
            "The server does not answer",
            "Please check the internet connection. Signing up, logging in and keeping progress safe all need it."
        );

    public static Trouble AnotherServer { get; } =
        new(
            "The game has a new server",
            "It may not know your family yet, so please log in or sign up. What your children have reached so far stays "
                + "with the old one."
        );

    public static Trouble NoBackEnd { get; } =
        new(
            "The account service did not start",
            "Signing up and logging in need it. Please close the game and open it again. Nothing has been lost."
        );

    public static Trouble DamagedConfiguration { get; } =
        new("We could not check for updates", "The server's answer was damaged. You can play as usual.");

    /// <summary>
    /// Told when the damaged file's path starts with the settings folder, which is tested before
    /// the data folder.
    /// </summary>
    public static Trouble DamagedSettings { get; } =
        new("The settings could not be read", "The game goes on with its usual ones. The damaged file has been kept.");

    /// <summary>
    /// Told for a damaged file under the data folder that is not under the settings folder. Damage
    /// anywhere else is not told.
    /// </summary>
    public static Trouble DamagedRecord { get; } =
        new("A saved file could not be read", "The game goes on without it. You may have to log in again.");

    public static Trouble LostAccount { get; } =
        new(
            "Your family's account was damaged",
            "The game has put it together again. Your password and all that your children have reached are still there."
        );

    public static Trouble UnknownFamily { get; } =
        new(
            "The server does not know your family any more",
            "Your children can play on, and all that they reach stays on this device. To have it kept on the server again, "
                + "please go to the grown-ups' area."
        );

    public static Trouble BrokenBackEnd { get; } =
        new(
            "The account service has a problem",
            "Your children can play on, and what they reach is kept. If this does not go away, please install the newest "
                + "version of the game."
        );

    /// <summary>
    /// Chosen when Files.IsForbidden recognises the error of a failed save. It shares its title
    /// with FullDisk, but the advice differs, so both can be told in one run.
    /// </summary>
    public static Trouble ForbiddenFolder { get; } =
        new(
            "The game cannot save",
            "It may not write into its own folder. Until that is allowed, new progress is not kept."
        );

    /// <summary>
    /// Stands for every failed save that is not a forbidden one, which is why the text only says
    /// that the disk seems full.
    /// </summary>
    public static Trouble FullDisk { get; } =
        new(
            "The game cannot save",
            "The disk seems to be full. Please make some room: until then, new progress is not kept."
        );

    /// <summary>
    /// The one trouble that Herald shows while the front curtain is still closed. Once it has been
    /// told, other waiting cards need not wait for the curtain either.
    /// </summary>
    public static Trouble CannotStart { get; } =
        new(
            "The game could not start",
            "Please close it and open it again. If that does not help, install it anew. Saved progress stays."
        );
}
