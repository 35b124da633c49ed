/*
 * Keeps one answer per endpoint in memory until it is replaced, removed or cleared.
 */
namespace VEM.Network;

/// <summary>Remembers the server's latest answer for each endpoint.</summary>
public interface IRepositoryService
{
    void Add(ApiName apiName, IResult? result);
    IResult? Get(ApiName apiName);
    void Remove(ApiName apiName);
    void Clear();
}

public sealed class RepositoryService : IRepositoryService
{
    readonly Dictionary<ApiName, IResult?> answers = [];

    /// <summary>
    /// The indexer overwrites an earlier answer, where Dictionary.Add would throw.
    /// </summary>
    public void Add(ApiName apiName, IResult? result) => answers[apiName] = result;

    /// <summary>
    /// An absent endpoint and a stored null both give null.
    /// </summary>
    public IResult? Get(ApiName apiName) => answers.GetValueOrDefault(apiName);

    public void Remove(ApiName apiName) => answers.Remove(apiName);

    public void Clear() => answers.Clear();
}
