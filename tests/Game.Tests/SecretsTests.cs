using System.Text;

namespace Corvanta.Game.Tests;

public sealed class SecretsTests
{
    [Fact]
    public void After_a_sign_up_no_file_holds_a_secret_in_the_clear()
    {
        using var game = GameRehearsal.WithFamily(4, 6);
        var family = ModuleRegistry.Instance.GetModule<IUserDataService>().UserData;
        string[] secrets = [family.Password, family.SessionId];
        game.Show.Play(30);
        Assert.DoesNotContain(game.Show.Lines, line => secrets.Any(line.Text.Contains));

        game.Restart();

        var telling = Directory
            .GetFiles(Theatre.Current.Options.StateFolder, "*", SearchOption.AllDirectories)
            .Where(file => secrets.Any(Encoding.Latin1.GetString(File.ReadAllBytes(file)).Contains));
        Assert.Empty(telling);
    }
}
