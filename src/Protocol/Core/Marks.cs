namespace VEM.Network.Domain;

/// <summary>Marks the body of a request. Its public fields, in their order, are the keys of the JSON object.</summary>
public interface IRequest;

/// <summary>Marks the body of a request that is answered with a <typeparamref name="TAnswer"/>. A few endpoints share one body and differ in their answers.</summary>
public interface IRequest<TAnswer> : IRequest
    where TAnswer : class, IResult;

/// <summary>Marks an answer.</summary>
public interface IResult;

/// <summary>The request without fields: it travels as the two characters "{}".</summary>
/// <remarks>An endpoint without a record of its own takes it; the profile takes it beside its own.</remarks>
[Endpoint(ApiName.ProfileData)]
public class RequestBase : IRequest;

/// <summary>
/// Ties a request or an answer record to the endpoints that carry it. An endpoint whose request record is not named
/// is called with <see cref="RequestBase"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class EndpointAttribute(ApiName name) : Attribute
{
    public ApiName Name => name;
}
