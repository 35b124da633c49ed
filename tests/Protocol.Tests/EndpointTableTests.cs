using Xunit;

namespace VEM.Network.Domain.Tests;

public sealed class EndpointTableTests
{
    static readonly ApiName[] calls = [.. ApiDictionary.All.Where(name => !ApiDictionary.IsPage(name))];

    public static TheoryData<ApiName> Calls => [.. calls];

    [Theory]
    [MemberData(nameof(Calls))]
    public void Every_endpoint_has_its_records(ApiName name)
    {
        Assert.Single(Records.Of(name).Select(row => row.Answer).Distinct());
        // Each request class needs a field, because only fields are sent. Calls without any data use RequestBase.
        Assert.All(Records.Of(name).Select(row => row.Request).Where(record => record != typeof(RequestBase)), record =>
            Assert.NotEmpty(Records.Fields(record))
        );
    }

    [Fact]
    public void Pages_and_values_without_a_path_have_no_records()
    {
        Assert.DoesNotContain(Enum.GetValues<ApiName>().Except(calls), name => Records.Of(name).Any());
    }

    [Fact]
    public void Every_endpoint_has_a_path_of_its_own()
    {
        var dictionary = new ApiDictionary();
        ApiName[] named = [.. Enum.GetValues<ApiName>().Where(Exists)];
        Assert.Equal(named.Order(), ApiDictionary.All.Order());
        Assert.Equal(named.Length, named.Select(dictionary.GetApiPath).Distinct().Count());
        // Builds for players leave out everything below "/api/debug/", so none of the game's own calls may be there.
        Assert.All(named, name => Assert.Equal(IsForDevelopment(name), dictionary.GetApiPath(name)!.StartsWith("/api/debug/")));
        Assert.Equal("/api/battle/end", dictionary.GetApiPath(ApiName.BattleEnd));
        Assert.Null(dictionary.GetApiPath(ApiName.Common));
    }

    static bool IsForDevelopment(ApiName name) => name is ApiName.GrantAllUnit || name.ToString().StartsWith("Debug");

#if DEBUG
    static bool Exists(ApiName name) => name is not (ApiName.Common or ApiName.Max);
#else
    static bool Exists(ApiName name) => name is not (ApiName.Common or ApiName.Max) && !IsForDevelopment(name);
#endif
}
