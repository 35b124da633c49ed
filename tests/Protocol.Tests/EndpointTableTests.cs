using Xunit;

namespace VEM.Network.Domain.Tests;

public class EndpointTableTests
{
    static readonly ILookup<ApiName, Type> requests = ByEndpoint(Records.Requests);
    static readonly ILookup<ApiName, Type> answers = ByEndpoint(Records.Answers);

    public static TheoryData<ApiName> Calls => [.. ApiDictionary.All.Where(name => !ApiDictionary.IsPage(name))];

    [Theory]
    [MemberData(nameof(Calls))]
    public void Every_endpoint_has_its_records(ApiName name)
    {
        Assert.NotEmpty(answers[name]);
        // A property doesn't travel. Who asks nothing has no record but the base.
        Assert.All(requests[name].Where(record => record != typeof(RequestBase)), record => Assert.NotEmpty(Records.Fields(record)));
    }

    [Fact]
    public void Pages_and_unknown_endpoints_have_no_records()
    {
        Assert.DoesNotContain(Records.Marked.SelectMany(Records.Endpoints), name =>
            ApiDictionary.IsPage(name) || Exists(name) != ApiDictionary.All.Contains(name)
        );
    }

    [Fact]
    public void Every_endpoint_has_a_path_of_its_own()
    {
        var dictionary = new ApiDictionary();
        ApiName[] named = [.. Enum.GetValues<ApiName>().Where(Exists)];
        Assert.Equal(named.Order(), ApiDictionary.All.Order());
        Assert.Equal(named.Length, named.Select(dictionary.GetApiPath).Distinct().Count());
        // Players' builds leave out what is below that path: none of the game's own calls may stand there.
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

    static ILookup<ApiName, Type> ByEndpoint(IEnumerable<Type> records) =>
        records
            .SelectMany(record => Records.Endpoints(record).Select(name => (name, record)))
            .ToLookup(pair => pair.name, pair => pair.record);
}
