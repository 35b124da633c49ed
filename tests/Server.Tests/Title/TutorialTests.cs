/*
 * Tests that the saved tutorial step survives a restart and can't be set back, using Save to send
 * a step and return the envelope's code.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class TutorialTests : ServerTestBase
{
    [Fact]
    public async Task The_tutorial_goes_on_where_it_was_saved_and_never_begins_again()
    {
        await SignIn();
        // The usual start has the tutorial finished, so the step is set back directly on the
        // server.
        Server.World.Accounts.All.Single().Get<TutorialBook>().TutorialStep = 0;
        Assert.Equal(1000, await Save(4));
        await Restart();
        Assert.Equal(4, (await Ask<SignupRepository>(ApiName.SignUp)).result.tutorial_id);

        Assert.Equal(Refusal.Plain, await Save(14));
        // A refused step leaves the saved one alone, and the answer still carries 4.
        Assert.Equal(4, Envelope.user_data.tutorial_id);
        Assert.Equal(1000, await Save(1000));
        Assert.Equal(Refusal.Plain, await Save(0));
        Assert.Equal(1000, Envelope.user_data.tutorial_id);
    }

    async Task<int> Save(int step)
    {
        await Ask<TutorialUpdateRepository>(ApiName.TutorialUpdate, new TutorialUpdateRequest { tutorial_id = step });
        return Envelope.code;
    }
}
