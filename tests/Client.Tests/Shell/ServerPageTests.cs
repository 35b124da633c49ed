/*
 * Walks through the pages of the local server like a crawler, to find broken pages, links and
 * pictures. It starts from the API names that count as pages, loads each address through the
 * client's own web request and HTML reader, and queues the links it finds there. Problems are
 * collected, so that one run reports them all.
 */
namespace VEM.Tests;

public sealed class ServerPageTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    /// <summary>Follows every link and every picture from the pages that the client opens.</summary>
    [Fact]
    public void Every_page_of_the_local_server_is_there_and_nothing_on_it_leads_nowhere()
    {
        var api = new ApiDictionary();
        // Holds every address seen so far, while the queue holds those still to be loaded. Pages
        // that link to each other would otherwise keep the walk going for ever.
        var found = new HashSet<Uri>(
            ApiDictionary.All.Where(ApiDictionary.IsPage).Select(page => new Uri(play.Server.Address + api.GetApiPath(page)))
        );
        var open = new Queue<Uri>(found);
        var problems = new List<string>();
        while (open.TryDequeue(out Uri? address))
        {
            WebRequest request = play.Host.Await(WebRequest.Get(address.AbsoluteUri).Send());
            PageDocument page = HtmlReader.Read(request.Text);
            // A successful answer is not enough: a page without a title or without any block is
            // reported too.
            if (request.Outcome != WebOutcome.Success || page.Title == "" || page.Blocks.Count == 0)
                problems.Add($"{address.PathAndQuery}: {request.Error}");
            foreach (PagePicture picture in page.Blocks.OfType<PagePicture>())
            {
                // The asset's name is what remains of the source without its prefix.
                if (play.Host.Await(AssetWrapper<Sprite>.Load(picture.Source.Replace("picture:", ""))) is null)
                    problems.Add($"{address.PathAndQuery} has no {picture.Source}");
            }
            // Links that start with # stay on the same page and are skipped. The others are
            // resolved against the current page, and found.Add lets only new ones through.
            foreach (Uri link in Links(page).Where(link => link[0] != '#').Select(link => new Uri(address, link)).Where(found.Add))
                open.Enqueue(link);
        }
        Assert.True(problems.Count == 0, string.Join("\n", problems));
    }

    /// <summary>
    /// Spans and pictures without a link give null, which OfType drops at the end.
    /// </summary>
    static IEnumerable<string> Links(PageDocument page) =>
        page
            .Blocks.OfType<PageText>()
            .SelectMany(text => text.Spans.Select(span => span.Link))
            .Concat(page.Blocks.OfType<PagePicture>().Select(picture => picture.Link))
            .OfType<string>();
}
