using System.Diagnostics;

namespace VEM.Network.Domain;

/// <summary>The request and the answer of an endpoint.</summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public abstract class RecordsAttribute(Type request, Type answer) : Attribute
{
    public Type Request => request;
    public Type Answer => answer;
}

// Players' builds leave the attributes out: to read the paths there would also load hundreds of records.
[Conditional("DEBUG")]
public sealed class RecordsAttribute<TRequest, TAnswer>() : RecordsAttribute(typeof(TRequest), typeof(TAnswer))
    where TRequest : IRequest<TAnswer>
    where TAnswer : class, IResult;

/// <summary>The answer of an endpoint that is called without fields.</summary>
[Conditional("DEBUG")]
public sealed class RecordsAttribute<TAnswer>() : RecordsAttribute(typeof(RequestBase), typeof(TAnswer))
    where TAnswer : class, IResult;
