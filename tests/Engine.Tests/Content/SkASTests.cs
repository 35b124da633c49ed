/*
 * Checks the encrypting stream SkAS in two ways: its output against known bytes, and reading from
 * any position against what was written.
 */
using System.Text;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class SkASTests
{
    const string Password = "0123456789012345678901234567890123456789abc";
    static readonly byte[] salt = Encoding.UTF8.GetBytes("home_0a1b2c");

    /// <summary>The expected bytes were calculated with other tools, only from the description of the format.</summary>
    [Fact]
    public void The_key_stream_is_that_of_the_wire_format()
    {
        byte[] zeros = new byte[48];
        // Write changes the given buffer in place. Zeros therefore turn into the bare key stream,
        // which is compared below.
        new SkAS(new MemoryStream(), Password, salt).Write(zeros, 0, 48);
        Assert.Equal(
            "ae70d3937a591c70fa8d88935a83282c13266e244dd5a061b69b7c5d4dfcdf3299ab90b3c2c93001982c572f31857ce2",
            Convert.ToHexStringLower(zeros)
        );
    }

    [Fact]
    public void Any_part_reads_as_it_was_written()
    {
        byte[] plain = new byte[10_000];
        new Random(1).NextBytes(plain);
        var file = new MemoryStream();
        // The clone keeps the plain bytes for comparison, since Write overwrites its buffer.
        new SkAS(file, Password, salt).Write((byte[])plain.Clone(), 0, plain.Length);

        using var stream = new SkAS(file, Password, salt);
        // The parts cross multiples of 16 and 4096, reach the very end and finally jump back.
        foreach (var (start, count) in new[] { (0, 10_000), (14, 4), (4095, 4098), (9_990, 10), (1, 1) })
        {
            // Three bytes before and two after the part must stay zero.
            byte[] part = new byte[count + 5];
            stream.Position = start;
            Assert.Equal(count, stream.Read(part, 3, count));
            Assert.Equal(plain[start..(start + count)], part[3..(3 + count)]);
            Assert.Equal([0, 0, 0, 0, 0], part[..3].Concat(part[^2..]));
        }
    }
}
