/*
 * Pins down what WireJson.Read accepts and refuses, using a small private class as the target.
 * Unknown keys are skipped and absent ones leave the default, while a known key with a value of
 * the wrong shape throws.
 */
using System.Text.Json;
using Xunit;

namespace VEM.Network.Domain.Tests;

public sealed class WireJsonTests
{
    /// <summary>
    /// The defaults of count and name are unlike the usual 0 and null, so a field that was left
    /// alone can be told from one that was overwritten.
    /// </summary>
    sealed class Sample
    {
        public int count = 7;
        public long total = 0;
        public string name = "nobody";
        public int[] ids = [];
        public Sample? inner = null;
    }

    [Fact]
    public void Keys_may_come_in_any_order_among_unknown_ones_and_numbers_as_texts()
    {
        // The last key is an escaped spelling of "name", so keys must be compared after
        // unescaping. The count inside "other" must not reach Sample.count.
        Sample read = WireJson.Read<Sample>(
            """{"inner":{"ids":["1",2],"name":null},"other":{"count":[{}]},"total":"-9000000000","n\u0061me":"星"}"""
        );
        Assert.Equal((7, -9_000_000_000, "星"), (read.count, read.total, read.name));
        Assert.Equal([1, 2], read.inner!.ids);
        // A null text keeps the default, whereas a null number is refused below.
        Assert.Equal("nobody", read.inner.name);
    }

    [Theory]
    [InlineData(typeof(double))]
    [InlineData(typeof(DayOfWeek))]
    [InlineData(typeof(int?))]
    [InlineData(typeof(List<int>))]
    public void A_type_that_the_wire_has_no_form_for_is_refused(Type type) =>
        Assert.Throws<NotSupportedException>(() => WireJson.Read("{}", type));

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("{} {}")]
    [InlineData("""{"count":1""")]
    [InlineData("""{"count":null}""")]
    [InlineData("""{"count":1.5}""")]
    [InlineData("""{"count":"many"}""")]
    [InlineData("""{"count":3000000000}""")]
    [InlineData("""{"count":"3000000000"}""")]
    [InlineData("""{"name":1}""")]
    [InlineData("""{"name":"\ud800"}""")]
    [InlineData("""{"ids":{}}""")]
    [InlineData("""{"ids":[null]}""")]
    [InlineData("""{"inner":[]}""")]
    public void What_has_another_shape_is_refused(string json) => Assert.ThrowsAny<JsonException>(() => WireJson.Read<Sample>(json));
}
