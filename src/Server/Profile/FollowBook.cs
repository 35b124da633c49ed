namespace VEM.Server;

/// <summary>Who follows whom, by open id, the oldest first. Links of deleted accounts are kept and ignored.</summary>
[Document("follows")]
public sealed class FollowBook
{
    public sealed record Link(string From, string To);

    public List<Link> Links { get; set; } = [];

    public bool Has(string from, string to) => Links.Contains(new Link(from, to));

    public bool Remove(string from, string to) => Links.Remove(new Link(from, to));

    public void Add(string from, string to)
    {
        if (!Has(from, to))
            Links.Add(new Link(from, to));
    }
}
