/*
 * Checks that the request and answer records found by Records survive being written as JSON and
 * read back. Samples fills a record with distinctive values and later names the first field that
 * differs, so null means success. Requests also pass through the masked envelope, and a last test
 * fixes the key order.
 */
using System.Text;
using System.Text.Json;
using Xunit;

namespace VEM.Network.Domain.Tests;

public sealed class RoundTripTests
{
    const string Mask = "0123456789abcdefGHIJ~!{}";

    public static TheoryData<Type> Requests => [.. Records.Requests];

    public static TheoryData<Type> Answers => [.. Records.Answers];

    [Theory]
    [MemberData(nameof(Requests))]
    public void A_request_arrives_as_it_was_sent(Type type)
    {
        object request = new Samples().Record(type);

        // The JSON is masked first and then wrapped in enc, so reading must unwrap before it
        // unmasks. Applying the same mask twice has to restore the text.
        byte[] body = WireJson.WriteBytes(new encrptionData { enc = BodyMask.Apply(WireJson.Write(request), Mask) });
        string masked = WireJson.Read<encrptionData>(Encoding.UTF8.GetString(body)).enc;
        object received = WireJson.Read(BodyMask.Apply(masked, Mask), type);

        Assert.Null(Samples.Difference(request, received));
    }

    [Theory]
    [MemberData(nameof(Answers))]
    public void An_answer_arrives_as_it_was_written(Type type)
    {
        object answer = new Samples().Record(type);
        Assert.Null(Samples.Difference(answer, WireJson.Read(WireJson.Write(answer), type)));
    }

    [Theory]
    [MemberData(nameof(Requests))]
    [MemberData(nameof(Answers))]
    public void Keys_travel_in_the_order_of_the_fields(Type type)
    {
        using JsonDocument json = JsonDocument.Parse(WireJson.Write(Activator.CreateInstance(type)!));
        // Compares names in sequence, so a missing, extra or moved key fails.
        Assert.Equal(Records.Fields(type).Select(field => field.Name), json.RootElement.EnumerateObject().Select(key => key.Name));
    }
}
