using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A class that answers requests. It adds its endpoints to the table.</summary>
public interface IEndpoints : IFeature
{
    void Add(EndpointTable table);
}

/// <summary>The handler of each endpoint.</summary>
/// <remarks>A handler returns the answer's result. One that returns nothing is answered with the envelope alone.</remarks>
public sealed class EndpointTable
{
    readonly Dictionary<ApiName, Endpoint> endpoints = [];

    /// <param name="Result">The declared type of the result. Null if there is none.</param>
    internal sealed record Endpoint(Type Request, Type? Result, Func<Call, object, object?> Handle, bool IsOpen)
    {
        /// <summary>Handlers never get a null: the JSON reader leaves none in a field, and a list with one is refused here.</summary>
        public Answer Answer(Call call, object request) =>
            WireRecords.HasGap(request) ? throw Refusal.Unreadable() : new(Result, Handle(call, request));
    }

    /// <summary>What a handler has returned, and the type by which it is written.</summary>
    internal sealed record Answer(Type? Type, object? Result);

    internal EndpointTable(Features features)
    {
        foreach (IEndpoints feature in features.All<IEndpoints>())
            feature.Add(this);
    }

    internal IReadOnlyDictionary<ApiName, Endpoint> All => endpoints;

    /// <summary>Adds an endpoint for signed-in players.</summary>
    public void On<TRequest, TResult>(ApiName name, Func<Call, TRequest, TResult> handle)
        where TRequest : IRequest => Add<TRequest>(name, typeof(TResult), (call, request) => handle(call, request), isOpen: false);

    /// <summary>Adds an endpoint without a result for signed-in players.</summary>
    public void On<TRequest>(ApiName name, Action<Call, TRequest> handle)
        where TRequest : IRequest => Add(name, null, Returning(handle), isOpen: false);

    /// <summary>Adds an endpoint without parameters for signed-in players.</summary>
    public void On<TResult>(ApiName name, Func<Call, TResult> handle) =>
        Add<RequestBase>(name, typeof(TResult), (call, _) => handle(call), isOpen: false);

    /// <summary>Adds an endpoint without parameters and result for signed-in players.</summary>
    public void On(ApiName name, Action<Call> handle) => On<RequestBase>(name, (call, _) => handle(call));

    /// <summary>Adds an endpoint that works without a sign-in, such as the sign-in itself.</summary>
    public void OnOpen<TRequest, TResult>(ApiName name, Func<Call, TRequest, TResult> handle)
        where TRequest : IRequest => Add<TRequest>(name, typeof(TResult), (call, request) => handle(call, request), isOpen: true);

    static Func<Call, TRequest, object?> Returning<TRequest>(Action<Call, TRequest> handle) =>
        (call, request) =>
        {
            handle(call, request);
            return null;
        };

    void Add<TRequest>(ApiName name, Type? result, Func<Call, TRequest, object?> handle, bool isOpen)
    {
        EndpointRecords.CheckResult(name, typeof(TRequest), result);
        endpoints.Add(name, new Endpoint(typeof(TRequest), result, (call, request) => handle(call, (TRequest)request), isOpen));
    }
}
