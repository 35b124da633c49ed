/*
 * Prints one aligned line per measurement, marking only values above budget.
 */
namespace VEM.Bench;

static class Report
{
    public static void Line(string what, double value, double budget, string unit = "ms") =>
        Console.WriteLine($"{value, 7:0.0} {unit, -5} {(value > budget ? "OVER" : "of"), 4} {budget, -4} {what}");
}
