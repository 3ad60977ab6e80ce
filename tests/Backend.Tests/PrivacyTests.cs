namespace Corvanta.Backend.Tests;

public sealed class PrivacyTests : EveryRoute
{
    [Theory, MemberData(nameof(Routes))]
    public async Task Nobody_else_reads_or_changes_anything_of_a_family(string route)
    {
        var second = await Backend.SignUp("Eve");
        // Anybody may have a password offered; the account tests show that this takes nothing away.
        (await Backend.Post("users/resetpassword", null, new { email = First.Email })).Good();
        var sample = Samples.Of(route, First with { Password = "guess" });
        var (everything, theirs) = (Backend.Dump(), Backend.DumpOf(First));

        foreach (var session in new[] { null, "", First.Session[..^1], First.Id, second.Session })
        {
            var reply = await sample.Send(Backend, session);

            Assert.All(
                ["Ada", First.Id, First.Child, First.Session],
                secret => Assert.DoesNotContain(secret, reply.Text)
            );
            Assert.Equal(theirs, Backend.DumpOf(First));
            if (sample.Reach is Reach.OwnFamily or Reach.NamedFamily && session != second.Session)
                Assert.Equal(403, reply.Status);
            else if (sample.Reach is Reach.NamedFamily)
                Assert.InRange(reply.Status, 404, 406);
            else if (sample.Reach is not Reach.Door)
                continue;
            Assert.Equal(everything, Backend.Dump());
        }
    }
}
