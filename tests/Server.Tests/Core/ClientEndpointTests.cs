using System.Net;
using System.Text.RegularExpressions;
using VEM.Harness;
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests that the server answers every endpoint that the client's code uses. The protocol has more endpoints.</summary>
public sealed class ClientEndpointTests : ServerTestBase
{
    static readonly string[] sources =
    [
        .. Directory
            .EnumerateFiles(Path.Combine(Project.Root, "src", "Client"), "*.cs", SearchOption.AllDirectories)
            .Select(File.ReadAllText),
    ];

    static ApiName[] Named { get; } =
    [
        .. sources
            .SelectMany(text => Regex.Matches(text, @"\bApiName\.([A-Za-z_]+)"))
            .Select(each => Enum.Parse<ApiName>(each.Groups[1].Value))
            .Distinct(),
    ];

    [Fact]
    public void Every_endpoint_that_the_client_can_send_is_answered()
    {
        // The search would miss endpoints that are made from a number or a text, so there must be none.
        Assert.DoesNotContain(sources, text => Regex.IsMatch(text, @"\(ApiName\)|Parse<ApiName>|using static [\w.]*ApiName"));
        Assert.Contains(ApiName.BattleEnd, Named);
        Assert.Empty(Named.Intersect(Server.Missing));
    }

    [Fact]
    public async Task Every_page_that_the_client_can_open_is_there()
    {
        foreach (ApiName page in Named.Where(ApiDictionary.IsPage))
        {
            using HttpResponseMessage answer = await Browser.GetAsync(Server.Address + new ApiDictionary().GetApiPath(page));
            Assert.Equal((page, HttpStatusCode.OK), (page, answer.StatusCode));
        }
    }
}
