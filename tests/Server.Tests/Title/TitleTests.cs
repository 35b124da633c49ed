/*
 * Tests that agreeing to the terms is saved for the account, by reading is_agree_to_terms from a
 * sign-up before and after a restart.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class TitleTests : ServerTestBase
{
    [Fact]
    public async Task Who_has_agreed_to_the_terms_is_not_asked_again()
    {
        await SignIn();
        Assert.Equal(0, (await Ask<SignupRepository>(ApiName.SignUp)).result.is_agree_to_terms);
        await Ask<EmptyRepository>(ApiName.TitleTermAgree);
        // The client continues with the data in this answer's envelope.
        Assert.Equal((1000, 1000), (Envelope.code, Envelope.user_data.tutorial_id));
        await Restart();
        Assert.Equal(1, (await Ask<SignupRepository>(ApiName.SignUp)).result.is_agree_to_terms);
        // The agreement belongs to one account, so a second player is still asked.
        await SignIn(8);
        Assert.Equal(0, (await Ask<SignupRepository>(ApiName.SignUp)).result.is_agree_to_terms);
    }
}
