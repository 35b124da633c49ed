using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A class that answers requests. It adds its endpoints to the table.</summary>
public interface IEndpoints : IFeature
{
    void Add(EndpointTable table);
}

/// <summary>The handler of each endpoint.</summary>
public sealed class EndpointTable
{
    readonly Dictionary<ApiName, Endpoint> endpoints = [];

    internal sealed record Endpoint(Type Request, Func<Call, object, object> Handle, bool IsOpen)
    {
        /// <summary>Handlers never get a null: the JSON reader leaves none in a field, and a list with one is refused here.</summary>
        public object Answer(Call call, object request) => WireRecords.HasGap(request) ? throw Refusal.Unreadable() : Handle(call, request);
    }

    internal EndpointTable(Features features)
    {
        foreach (IEndpoints feature in features.All<IEndpoints>())
            feature.Add(this);
    }

    internal IReadOnlyDictionary<ApiName, Endpoint> All => endpoints;

    /// <summary>Adds an endpoint for signed-in players.</summary>
    public void On<TRequest, TAnswer>(ApiName name, Func<Call, TRequest, TAnswer> handle)
        where TRequest : IRequest<TAnswer>
        where TAnswer : class, IResult => Add(name, handle, isOpen: false);

    /// <summary>Adds an endpoint without parameters for signed-in players.</summary>
    public void On<TAnswer>(ApiName name, Func<Call, TAnswer> handle)
        where TAnswer : class, IResult => Add<RequestBase, TAnswer>(name, (call, _) => handle(call), isOpen: false);

    /// <summary>Adds an endpoint that works without a sign-in, such as the sign-in itself.</summary>
    public void OnOpen<TRequest, TAnswer>(ApiName name, Func<Call, TRequest, TAnswer> handle)
        where TRequest : IRequest<TAnswer>
        where TAnswer : class, IResult => Add(name, handle, isOpen: true);

    void Add<TRequest, TAnswer>(ApiName name, Func<Call, TRequest, TAnswer> handle, bool isOpen)
        where TAnswer : IResult
    {
        EndpointRecords.Check(name, typeof(TRequest), typeof(TAnswer));
        endpoints.Add(name, new Endpoint(typeof(TRequest), (call, request) => handle(call, (TRequest)request), isOpen));
    }
}
