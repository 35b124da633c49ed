namespace VEM.Network.Domain;

/// <summary>Marks a request. Its public fields, in their order, are the keys of the JSON object that is sent.</summary>
public interface IRequest;

/// <summary>
/// Marks a request that is answered with a <typeparamref name="TAnswer"/>. One that several endpoints share can have several
/// answers.
/// </summary>
public interface IRequest<TAnswer> : IRequest
    where TAnswer : class, IResult;

/// <summary>Marks an answer.</summary>
public interface IResult;

/// <summary>A request without fields, sent as "{}".</summary>
/// <remarks>For endpoints without a request record of their own. The profile can be called with either.</remarks>
[Endpoint(ApiName.ProfileData)]
public class RequestBase : IRequest;

/// <summary>
/// Names an endpoint to which a request or an answer record belongs. An endpoint without a request record is called with
/// <see cref="RequestBase"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class EndpointAttribute(ApiName name) : Attribute
{
    public ApiName Name => name;
}
