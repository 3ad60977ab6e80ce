namespace Corvanta.Backend.Tests;

public sealed class RouteTests : EveryRoute
{
    [Theory, MemberData(nameof(Routes))]
    public async Task A_family_is_answered_whether_it_sends_JSON_or_a_form(string route)
    {
        var newcomer = First with { Email = "new@example.org" };
        var other = await Samples.BusyFamily(Backend, "Cy");
        var signsUp = route.EndsWith("createParentalAccountSimple");

        (await Samples.Of(route, signsUp ? newcomer : First).Send(Backend, First.Session)).Good();
        var byForm = Samples.Of(route, signsUp ? newcomer with { Email = "newer@example.org" } : other);
        (await byForm.Send(Backend, other.Session, asForm: true)).Good();
    }
}
